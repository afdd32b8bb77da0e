#pragma once

#include <vector>

#include "devtools/scene/TextMenu.h"
#include "platform/engine/tree/Layer.h"

/// The base of the settings of MapRenderTest: texts to press on a square in the middle of the screen. One
/// page takes the place of another.
class MapConfigLayer : public engine::Layer {
public:
    static constexpr int TAG = 1;

    MapConfigLayer();
    void onLeavePressed() { removeFromParent(); }

protected:
    void fillMenu(std::vector<TextMenu::Item> items);  ///< With "OK", which leaves, below them.
    void replaceWith(MapConfigLayer* page);
};
