/*
 * Passes the method's name to notBuilt in both calls; the show flag isn't stored.
 */
#include "game/scene/TAVLoginScene.h"

#include "engine/util/NotBuilt.h"

void TAVLoginScene::setShowNotice(bool /*show*/) {
    notBuilt("TAVLoginScene::setShowNotice");
}

void TAVLoginScene::showLoginView() {
    notBuilt("TAVLoginScene::showLoginView");
}
