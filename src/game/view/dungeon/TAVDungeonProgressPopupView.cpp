#include "game/view/dungeon/TAVDungeonProgressPopupView.h"

#include "engine/util/NotBuilt.h"

TAVDungeonProgressPopupView* TAVDungeonProgressPopupView::create(int32_t /*dungeonID*/) {
    notBuilt("TAVDungeonProgressPopupView::create");
    return nullptr;
}
