#pragma once

#include <string>
#include <vector>

#include "platform/engine/control/Menu.h"
#include "platform/engine/control/MenuItem.h"

/// Texts to press, one below the other, with their middle at the menu's position.
class TextMenu {
public:
    static constexpr float USUAL_SIZE = 32;

    struct Item {
        std::string text;
        engine::MenuItem::Handler press;
    };

    /// The target isn't owned. When it is gone, a press does nothing.
    static engine::Menu* create(engine::Object* target, const std::vector<Item>& items,
                                float fontSize = USUAL_SIZE);
};
