#pragma once

namespace engine {
class Node;
class Object;
}  // namespace engine

/// Told which item icon the player taps. `userObject` comes from the icon.
class ItemIconPressedListener {
public:
    virtual ~ItemIconPressedListener() = default;
    virtual void onItemIconPressed(engine::Node* icon, engine::Object* userObject) = 0;
};
