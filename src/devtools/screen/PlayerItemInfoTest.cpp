/*
 * Opens the item details with a bare item that has only its id set. The view is told that the item
 * isn't in the bag before it is refreshed.
 */
#include "devtools/screen/PlayerItemInfoTest.h"

#include "game/data/item/TAVPlayerItem.h"
#include "game/view/player/PanelPlayerItemInfo.h"

namespace {

void showHeldThing(PanelPlayerItemInfo* view) {
    constexpr bool kInBag = true;
    auto* item = engine::autoreleased(new TAVPlayerItem);
    item->itemID = 10720102;
    view->setIsInBag(!kInBag);
    view->refreshViewByPlayerItem(item);
}

}  // namespace

PlayerItemInfoTest::PlayerItemInfoTest() {
    createTestMenu({opens<PanelPlayerItemInfo>("testAddItemView", showHeldThing)});
}
