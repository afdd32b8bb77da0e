/*
 * Passes refresh calls on to the forge window, and drops them while there is none.
 */
#include "game/view/forge/TAVForgeScene.h"

void TAVForgeScene::refreshImprove() {
    if (getView()) getView()->refreshImprove();
}

void TAVForgeScene::refreshGem() {
    if (getView()) getView()->refreshGem();
}

void TAVForgeScene::refreshMake() {
    if (getView()) getView()->refreshMake();
}
