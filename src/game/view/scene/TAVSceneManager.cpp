/*
 * Creates the scene for each destination and hands it to the director. Where a scene needs data,
 * it is created, filled and only then shown, so its first frame already has its content. Two
 * destinations look at the running scene first: gotoLogoutError reuses a login scene, and
 * gotoWorld lets the current scene close its window instead.
 */
#include "game/view/scene/TAVSceneManager.h"

#include "game/view/blessing/TAVBlessingScene.h"
#include "game/view/forge/TAVForgeScene.h"
#include "game/view/guild/TAVGuildShopScene.h"
#include "game/view/login/TAVLoginScene.h"
#include "game/view/pet/TAVPetScene.h"
#include "game/view/player/TAVPlayerScene.h"
#include "game/view/rank/TAVRankScene.h"
#include "game/view/scene/RunningScene.h"
#include "game/view/shop/TAVNPCShopScene.h"
#include "game/view/shop/TAVShopScene.h"
#include "game/view/trade/TAVTradeScene.h"
#include "game/view/update/NewResUpdateScene.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/view/worldboss/TAVWorldBossScene.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/Director.h"

namespace {

/// From now on, only the director keeps the scene.
void show(const engine::Ref<engine::Scene>& scene) {
    // The callers' references end when they return, so nobody but the director should be expected
    // to keep the scene alive.
    engine::Director::instance()->replaceScene(scene);
}

}  // namespace

void TAVSceneManager::gotoLogin() {
    show(engine::adopt(new TAVLoginScene));
}

void TAVSceneManager::gotoLogoutError(const std::string& text) {
    // A login scene that is already running only gets the new text, so it isn't rebuilt. During a
    // transition runningScene finds no login scene, and a new one is made.
    if (auto* login = runningScene<TAVLoginScene>()) {
        login->setErrorText(text);
        return;
    }
    const auto login = engine::adopt(new TAVLoginScene);
    login->setErrorText(text);
    show(login);
}

void TAVSceneManager::gotoResupdate() {
    show(engine::adopt(new NewResUpdateScene));
}

void TAVSceneManager::gotoWorld() {
    // closeWindow is asked only if a base scene is running; during a transition there is none, and
    // the world is shown directly. A scene that returns true has handled the request, so no world
    // scene is created.
    if (auto* scene = TAVBaseScene::getCurrentBaseScene(); scene && scene->closeWindow()) return;
    show(engine::adopt(new TAVWorldScene));
}

bool TAVSceneManager::isWorldScene(engine::Node* node) {
    // Null gives false, since a dynamic_cast of null is null.
    return dynamic_cast<TAVWorldScene*>(node) != nullptr;
}

void TAVSceneManager::gotoPet() {
    show(engine::adopt(new TAVPetScene));
}

void TAVSceneManager::gotoPlayer() {
    show(engine::adopt(new TAVPlayerScene));
}

void TAVSceneManager::gotoForge() {
    show(engine::adopt(new TAVForgeScene));
}

void TAVSceneManager::gotoBlessing() {
    show(engine::adopt(new TAVBlessingScene));
}

void TAVSceneManager::gotoTrade() {
    show(engine::adopt(new TAVTradeScene));
}

void TAVSceneManager::gotoRank() {
    show(engine::adopt(new TAVRankScene));
}

void TAVSceneManager::gotoRank(const std::vector<engine::Ref<TAVLadder>>& opponents, int challengeTimes) {
    const auto ladder = engine::adopt(new TAVRankScene);
    // Called before the scene is shown, so the ladder scene must have its view by then and not
    // wait for onEnter.
    ladder->refreshChallengeLadderView(opponents, challengeTimes);
    show(ladder);
}

void TAVSceneManager::regotoRank(const std::vector<engine::Ref<TAVBattleLog>>& battles) {
    const auto ladder = engine::adopt(new TAVRankScene);
    // Same order as in gotoRank, but the scene is filled with past battles instead of opponents.
    ladder->refreshLadderBattleLogView(battles);
    show(ladder);
}

void TAVSceneManager::gotoShop(const std::vector<engine::Ref<TAVShopItem>>& offers, int tab, bool isPressed) {
    const auto shop = engine::adopt(new TAVShopScene);
    // The offers go in before the tab is chosen, and both before the scene runs.
    shop->updateShopList(offers);
    shop->gotoTabView(tab, isPressed);
    show(shop);
}

void TAVSceneManager::gotoGuildShop() {
    show(engine::adopt(new TAVGuildShopScene));
}

void TAVSceneManager::gotoNPCShop(int shopID) {
    // Negative IDs are logged and the running scene stays; 0 is accepted as an ID.
    if (shopID < 0)
        return engine::log("[ZError] (%s at line:%d): %s (%s)", "gotoNPCShop", __LINE__, "Invalid shopID!",
                           "src/game/scene/SceneManager");
    const auto shop = engine::adopt(new TAVNPCShopScene);
    shop->setshopID(shopID);
    show(shop);
}

void TAVSceneManager::gotoWolrdBossScene() {
    show(TAVWorldBossScene::create());
}
