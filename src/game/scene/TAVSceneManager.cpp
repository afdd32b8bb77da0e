#include "game/scene/TAVSceneManager.h"

#include "engine/util/NotBuilt.h"

void TAVSceneManager::gotoLogin() {
    notBuilt("TAVSceneManager::gotoLogin");
}
