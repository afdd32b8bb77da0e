#pragma once

namespace engine {
class Action;
class Node;
}  // namespace engine

/// What celebrates, and what draws the eye.
class Effects {
public:
    /// The banner of a new level, the player's or a pet's, over the running scene. With the long delay it
    /// leaves time for another one before it.
    static void showLevelup(bool isPet, bool longDelay);

    // Endless, until the caller stops the action. Null for null.
    static engine::Action* createScaleAction(engine::Node* node);  ///< Pulses.
    /// Points somewhere: goes this far and jumps back to where it stands now.
    static engine::Action* createArrowMoveAction(engine::Node* node, float dx, float dy);
};
