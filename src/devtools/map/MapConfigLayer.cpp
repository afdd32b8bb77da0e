/*
 * Gives the settings pages their common place, tag and menu, and the ways to leave them.
 */
#include "devtools/map/MapConfigLayer.h"

#include "devtools/navigator/BaseTest.h"
#include "engine/util/VisibleRect.h"
#include "platform/engine/draw/Sprite.h"

MapConfigLayer::MapConfigLayer() {
    setTag(TAG);
    setPosition(VisibleRect::center());
}

void MapConfigLayer::fillMenu(std::vector<TextMenu::Item> items) {
    constexpr float kFontSize = 16, kGap = 20;  // the longest page just fits onto the square
    // The page is built anew, so whatever a page adds itself has to come after this call.
    removeAllChildren();
    if (engine::Sprite* square = BaseTest::createBackground(100, 100)) addChild(square);
    items.push_back({"OK", [this](engine::Object*) { onLeavePressed(); }});
    engine::Menu* menu = TextMenu::create(this, items, kFontSize);
    menu->alignVertically(kGap);
    menu->setPosition(0, 0);
    addChild(menu);
}

void MapConfigLayer::replaceWith(MapConfigLayer* page) {
    // The new page goes in first, because this layer has no parent to ask once it is removed.
    if (engine::Node* scene = parent()) scene->addChild(page);
    removeFromParent();
}
