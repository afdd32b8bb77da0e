#include "game/view/popup/ItemGetPopup.h"

#include "engine/util/NotBuilt.h"

ItemGetPopup* ItemGetPopup::createView() {
    notBuilt("ItemGetPopup::createView");
    return nullptr;
}

void ItemGetPopup::setInfo(const std::string& /*text*/) {
    notBuilt("ItemGetPopup::setInfo");
}

void ItemGetPopup::addNormalView() {
    notBuilt("ItemGetPopup::addNormalView");
}

void ItemGetPopup::updateViewWithData(const std::vector<std::vector<int>>& /*items*/) {
    notBuilt("ItemGetPopup::updateViewWithData");
}
