/*
 * Takes the three refresh calls of the forge and passes the name of the called one to notBuilt.
 */
#include "game/scene/TAVForgeScene.h"

#include "engine/util/NotBuilt.h"

void TAVForgeScene::refreshImprove() {
    notBuilt("TAVForgeScene::refreshImprove");
}

void TAVForgeScene::refreshGem() {
    notBuilt("TAVForgeScene::refreshGem");
}

void TAVForgeScene::refreshMake() {
    notBuilt("TAVForgeScene::refreshMake");
}
