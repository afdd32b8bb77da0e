/*
 * Opens a popup over the running scene with the progress of one dungeon. The dungeon ID leads to a
 * record from TAVGameDB, which is handed to the panel inside the popup, and the panel then draws
 * it.
 */
#include "game/view/dungeon/TAVDungeonProgressPopupView.h"

#include "game/data/tables/TAVGameDB.h"
#include "game/data/world/TAVDungeon.h"
#include "game/view/dungeon/PanelDungeonProgress.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

void TAVDungeonProgressPopupView::openForThisDungeon() {
    const int32_t dungeonID = CWorld::instance()->getCurDungeonID();
    // IDs start at 1, so 0 or less means that there is nothing to open, and the call ends with a
    // log line.
    if (dungeonID < 1) return engine::log("CLICK_DUNGEON wrong dungeonID = %d", dungeonID);
    engine::Director::instance()->runningScene()->addChild(create(dungeonID));
}

TAVDungeonProgressPopupView* TAVDungeonProgressPopupView::create(int32_t dungeonID) {
    PanelDungeonProgress* content = PanelDungeonProgress::createView();
    if (!content) return nullptr;
    auto* popup = engine::autoreleased(new TAVDungeonProgressPopupView(content));
    popup->setDungeonID(dungeonID);
    return popup;
}

TAVDungeonProgressPopupView::TAVDungeonProgressPopupView(PanelDungeonProgress* content)
    : TAVBasePopupView(PopupType::Large), m_content(content) {
    setTitle("副本进度");
    getContentLayer()->addChild(m_content);
}

// Defined here, where PanelDungeonProgress is a complete type, since the header only declares it.
TAVDungeonProgressPopupView::~TAVDungeonProgressPopupView() = default;

void TAVDungeonProgressPopupView::setDungeonID(int32_t dungeonID) {
    const engine::Ref<TAVDungeon> dungeon = TAVGameDB::instance()->getDungeon(dungeonID);
    engine::log("TAVDungeonProgressPopupView::setDungeonID dun=%s",
                dungeon ? dungeon->toString().c_str() : "null");
    // An unknown ID gives a null dungeon, which is handed on as well and replaces the former one.
    m_content->setDungeon(dungeon);
    m_content->refreshView();
}
