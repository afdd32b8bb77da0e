/*
 * Shows an item icon and a popup for received items, both with fixed sample values. Two more names
 * stand in the menu without an action.
 */
#include "devtools/screen/ItemUITest.h"

#include "game/view/item/PanelItemIconNew.h"
#include "game/view/popup/ItemGetPopup.h"

namespace {

void showItem(PanelItemIconNew* icon) {
    constexpr int kItem = 32130305, kCount = 10;
    constexpr bool kShowCount = true;
    icon->setIconView(kItem, kCount, kShowCount);
    // Keeps the x that the icon already has and only changes its y to 400.
    icon->setPosition(icon->position().x, 400);
}

void showGift(ItemGetPopup* popup) {
    constexpr int kItem = 41120205, kCount = 1, kExperience = 1000, kMoney = 1000;
    popup->updateViewWithData(kItem, kCount, kExperience, kMoney);
}

}  // namespace

ItemUITest::ItemUITest() {
    createTestMenu({
        opens<PanelItemIconNew>("testItemIconViewNew", showItem),
        doesNothing("testItemSuspensionView"),
        doesNothing("testItemInfoView"),
        opens<ItemGetPopup>("testItemPopupView", showGift),
    });
}
