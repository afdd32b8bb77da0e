#pragma once

#include "platform/engine/tree/Layer.h"

namespace engine {

/// Holds menu items. It stands at the centre of the screen until it is moved. The positions of its items
/// count from there. While its touches are disabled, its items can't be pressed.
class Menu : public Layer {
public:
    static Menu* create();
    Menu();

    /// One column, centred on the menu's position, the first item on top.
    void alignVertically(float gap = 5);
};

}  // namespace engine
