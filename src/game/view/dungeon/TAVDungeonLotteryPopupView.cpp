#include "game/view/dungeon/TAVDungeonLotteryPopupView.h"

#include "engine/util/NotBuilt.h"

TAVDungeonLotteryPopupView* TAVDungeonLotteryPopupView::create() {
    notBuilt("TAVDungeonLotteryPopupView::create");
    return nullptr;
}

void TAVDungeonLotteryPopupView::setDungeonID(int32_t /*dungeonID*/) {
    notBuilt("TAVDungeonLotteryPopupView::setDungeonID");
}
