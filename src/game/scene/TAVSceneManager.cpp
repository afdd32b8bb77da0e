/*
 * Takes the requests to change the scene and passes the name of the requested change to notBuilt.
 * The running scene isn't touched here, and the lists, texts and flags that come along aren't kept
 * for a later scene.
 */
#include "game/scene/TAVSceneManager.h"

#include "engine/util/NotBuilt.h"

void TAVSceneManager::gotoLogin() {
    notBuilt("TAVSceneManager::gotoLogin");
}

void TAVSceneManager::gotoLogoutError(const std::string& /*text*/) {
    notBuilt("TAVSceneManager::gotoLogoutError");
}

void TAVSceneManager::gotoWorld() {
    notBuilt("TAVSceneManager::gotoWorld");
}

// The opponents and the challenge count end with this call.
void TAVSceneManager::gotoRank(const std::vector<engine::Ref<TAVLadder>>& /*opponents*/,
                               int /*challengeTimes*/) {
    notBuilt("TAVSceneManager::gotoRank");
}

void TAVSceneManager::regotoRank(const std::vector<engine::Ref<TAVBattleLog>>& /*battles*/) {
    notBuilt("TAVSceneManager::regotoRank");
}

void TAVSceneManager::gotoShop(const std::vector<engine::Ref<TAVShopItem>>& /*offers*/, int /*tab*/,
                               bool /*flag*/) {
    notBuilt("TAVSceneManager::gotoShop");
}
