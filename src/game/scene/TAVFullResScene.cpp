/*
 * Has create report to notBuilt and return null, which callers must check.
 */
#include "game/scene/TAVFullResScene.h"

#include "engine/util/NotBuilt.h"

TAVFullResScene* TAVFullResScene::create() {
    notBuilt("TAVFullResScene::create");
    return nullptr;
}
