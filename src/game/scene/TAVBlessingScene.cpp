#include "game/scene/TAVBlessingScene.h"

#include "engine/util/NotBuilt.h"

void TAVBlessingScene::refreshBlessView(int /*page*/) {
    notBuilt("TAVBlessingScene::refreshBlessView");
}
