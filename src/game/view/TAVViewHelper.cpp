/*
 * Passes the request to the current base scene; without one, nothing happens.
 */
#include "game/view/TAVViewHelper.h"

#include "game/view/scene/TAVBaseScene.h"

void TAVViewHelper::backToPreviousScene() {
    if (TAVBaseScene* scene = TAVBaseScene::getCurrentBaseScene()) scene->backToPreviousScene();
}
