/*
 * Decides whether the current scene may be interrupted. isFree looks at pending scene changes and
 * at stories on the map; mayReplaceScene adds the stricter demands that no transition runs and no
 * battle is on.
 */
#include "game/view/scene/FreeScene.h"

#include "game/view/battle/TAVBattleScene.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/event/TAVGameEventManager.h"

bool isFree(const engine::Scene& scene) {
    const bool isMap = dynamic_cast<const TAVWorldScene*>(&scene);
    return !engine::Director::instance()->isChangeAsked() &&
           !(isMap && TAVGameEventManager::instance()->isTelling());
}

bool mayReplaceScene() {
    const TAVBaseScene* scene = TAVBaseScene::getCurrentBaseScene();
    return scene && isFree(*scene) && !dynamic_cast<const TAVBattleScene*>(scene);
}
