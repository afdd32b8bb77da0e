/*
 * Has create report to notBuilt and return null, which callers must check.
 */
#include "game/scene/NewResUpdateScene.h"

#include "engine/util/NotBuilt.h"

NewResUpdateScene* NewResUpdateScene::create() {
    notBuilt("NewResUpdateScene::create");
    return nullptr;
}
