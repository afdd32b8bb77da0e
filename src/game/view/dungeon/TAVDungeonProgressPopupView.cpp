#include "game/view/dungeon/TAVDungeonProgressPopupView.h"

#include "engine/util/NotBuilt.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

void TAVDungeonProgressPopupView::openForThisDungeon() {
    const int32_t dungeonID = CWorld::instance()->getCurDungeonID();
    if (dungeonID < 1) return engine::log("CLICK_DUNGEON wrong dungeonID = %d", dungeonID);
    engine::Director::instance()->runningScene()->addChild(create(dungeonID));
}

TAVDungeonProgressPopupView* TAVDungeonProgressPopupView::create(int32_t /*dungeonID*/) {
    notBuilt("TAVDungeonProgressPopupView::create");
    return nullptr;
}
