#pragma once

#include <vector>

#include "devtools/scene/TextMenu.h"
#include "platform/engine/tree/Layer.h"

/// The base of the settings pages of MapRenderTest: a square in the middle of the screen, with texts to
/// press. A new page replaces the old one.
class MapConfigLayer : public engine::Layer {
public:
    static constexpr int TAG = 1;

    MapConfigLayer();
    void onLeavePressed() { removeFromParent(); }

protected:
    void fillMenu(std::vector<TextMenu::Item> items);  ///< Adds "OK" below the items, which closes the page.
    void replaceWith(MapConfigLayer* page);
};
