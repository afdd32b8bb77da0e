/*
 * Turns pairs of item and count into text, a popup or a toast. The text and the toast take item
 * names from CGameData, while the popup gets the raw pairs.
 */
#include "game/answers/response/Gains.h"

#include "game/data/TAVActionManager.h"
#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/view/popup/ItemGetPopup.h"
#include "platform/engine/base/Log.h"

std::string textOf(const Gains& gains) {
    std::string text;
    // Each inner vector must hold at least two values: {12, 3} becomes the name of item 12, then
    // X3 and a line break.
    for (const std::vector<int>& gain : gains)
        text += engine::formatted("%sX%d\n", CGameData::instance()->getItem(gain[0])->name.c_str(), gain[1]);
    return text;
}

void showGains(const Gains& gains) {
    ItemGetPopup* popup = ItemGetPopup::createView();
    popup->updateViewWithData(gains);
    popup->showOverScene();
}

void toastGains(const Gains& gains) {
    // Without this check, an empty list would toast the bare heading.
    if (gains.empty()) return;
    std::string text = "获得\n" + textOf(gains);
    text.pop_back();  // nothing follows the last line
    TAVActionManager::instance()->showToast(text);
}
