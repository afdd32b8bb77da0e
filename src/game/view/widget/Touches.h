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
    /// Whether the touch would press a button anywhere in this layer. Only through layers: what lies in a
    /// plain node doesn't count.
    static bool isTouchedButton(engine::Node* node, engine::Touch* touch);

    // Who is touched first follows from the tree, so priorities change nothing.
    static void setChildrenTouchPriority(engine::Layer* /*layer*/, int /*priority*/) {}
    static void resetTouchPriorityRecursive(engine::Node* /*node*/) {}
    static void resetTouchPriorityRecursive(engine::Node* /*node*/, int /*priority*/) {}
    static void resetHighestTouchPriorityValue() { m_highestTouchPriority = HIGHEST_AT_FIRST; }
    static int getHighestTouchPriority() { return m_highestTouchPriority; }

private:
    static constexpr int HIGHEST_AT_FIRST = -10;
    static inline int m_highestTouchPriority = HIGHEST_AT_FIRST;
};
