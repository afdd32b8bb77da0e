#include "game/view/dungeon/DungeonEnterView.h"

#include "engine/util/NotBuilt.h"

DungeonEnterView* DungeonEnterView::create() {
    notBuilt("DungeonEnterView::create");
    return nullptr;
}
