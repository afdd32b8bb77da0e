#pragma once

namespace engine {
class Action;
class Node;
}  // namespace engine

/// Animations that celebrate a new level, or draw attention to something.
class Effects {
public:
    /// Shows the banner for a new level of the player or of a pet, over the running scene. The long delay
    /// leaves time for another banner before this one.
    static void showLevelup(bool isPet, bool longDelay);

    // These run until the caller stops the action. For a null node they return null.
    static engine::Action* createScaleAction(engine::Node* node);  ///< Pulses.
    /// For arrows: the node moves by this distance, jumps back to its place, and starts again.
    static engine::Action* createArrowMoveAction(engine::Node* node, float dx, float dy);
};
