#pragma once

namespace engine {
class Layer;
class Node;
class Touch;
}  // namespace engine

/// Knows what a finger hits.
class Touches {
public:
    static bool isTouchInside(engine::Touch* touch, engine::Node* node);
    /// Whether the touch would press a button in this layer, or in the layers inside it. Buttons inside plain
    /// nodes don't count.
    static bool isTouchedButton(engine::Node* node, engine::Touch* touch);

    // The order of the nodes decides which one is touched first. So priorities change nothing.
    static void setChildrenTouchPriority(engine::Layer* /*layer*/, int /*priority*/) {}
    static void resetTouchPriorityRecursive(engine::Node* /*node*/) {}
    static void resetTouchPriorityRecursive(engine::Node* /*node*/, int /*priority*/) {}
    static void resetHighestTouchPriorityValue() { m_highestTouchPriority = HIGHEST_AT_FIRST; }
    static int getHighestTouchPriority() { return m_highestTouchPriority; }

private:
    static constexpr int HIGHEST_AT_FIRST = -10;
    static inline int m_highestTouchPriority = HIGHEST_AT_FIRST;
};
