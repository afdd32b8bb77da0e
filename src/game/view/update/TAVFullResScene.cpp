#include "game/view/update/TAVFullResScene.h"

#include "game/data/TAVAction.h"
#include "game/data/TAVActionType.h"
#include "game/data/config/TAVConfig.h"
#include "game/net/update/UnzipRunnable.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/update/PanelFullResUnzip.h"

TAVFullResScene::TAVFullResScene() {
    engine::log("before nuzip");
    addChild(PanelFullResUnzip::createView());
}

void TAVFullResScene::onEnter() {
    TAVBaseScene::onEnter();
    setupUnzipThread();
}

void TAVFullResScene::setupUnzipThread() {
    m_worker = {};  // ends an earlier one
    m_worker = std::jthread([](const std::stop_token& stop) { UnzipRunnable().doUnzipFullRes(stop); });
}

void TAVFullResScene::actionDidExecute(TAVAction* action) {
    if (action->type != TAVActionType::PackageUnpacked) return;
    TAVConfig::refreshResVersion();
    TAVSceneManager::gotoResupdate();
}
