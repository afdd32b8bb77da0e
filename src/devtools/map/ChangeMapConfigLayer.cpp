/*
 * Lists four maps by path and hands the text of the pressed item to MapRenderTest::chooseMap().
 * The text is both label and path, so it can't be reworded freely.
 */
#include "devtools/map/ChangeMapConfigLayer.h"

#include "devtools/map/MapRenderTest.h"
#include "platform/engine/control/MenuItemText.h"

ChangeMapConfigLayer::ChangeMapConfigLayer() {
    std::vector<TextMenu::Item> items;
    for (const char* map : {"map/1006.m", "map/2017.m", "map/7771.m", "map/7772.m"})
        items.push_back({map, [this](engine::Object* item) { onChangeMapPressed(item); }});
    fillMenu(items);
}

void ChangeMapConfigLayer::onChangeMapPressed(engine::Object* item) {
    if (const auto* text = dynamic_cast<engine::MenuItemText*>(item))
        MapRenderTest::chooseMap(text->getString());
}
