/*
 * Switches syncing off and empties CWorld, the own player included. The hints go off after the
 * base class has entered.
 */
#include "devtools/map/OfflineWorldScene.h"

#include "game/view/tutorial/TutorialMgr.h"
#include "game/world/CWorld.h"

OfflineWorldScene::OfflineWorldScene() {
    constexpr bool kKeepPlayer = false;
    m_syncEnabled = false;
    CWorld::instance()->cleanWorld(kKeepPlayer);
}

void OfflineWorldScene::onEnter() {
    TAVWorldScene::onEnter();
    TutorialMgr::instance()->setHintEnabled(false);
}
