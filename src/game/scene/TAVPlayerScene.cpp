/*
 * Passes the name of the called method to notBuilt, for the refresh calls and the egg animation
 * alike. isUsingPetEgg isn't read or changed here.
 */
#include "game/scene/TAVPlayerScene.h"

#include "engine/util/NotBuilt.h"

void TAVPlayerScene::refreshBag() {
    notBuilt("TAVPlayerScene::refreshBag");
}

// The page makes no difference: 0, 1 and 2 take the same path.
void TAVPlayerScene::refreshForge(int /*page*/) {
    notBuilt("TAVPlayerScene::refreshForge");
}

void TAVPlayerScene::refreshSkill() {
    notBuilt("TAVPlayerScene::refreshSkill");
}

void TAVPlayerScene::refreshWindowTitle() {
    notBuilt("TAVPlayerScene::refreshWindowTitle");
}

void TAVPlayerScene::playPetEggAni() {
    notBuilt("TAVPlayerScene::playPetEggAni");
}
