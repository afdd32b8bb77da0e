/*
 * Reports calls to notBuilt by method name and keeps neither the reward, the controls nor the tab.
 */
#include "game/scene/LadderBattleScene.h"

#include "engine/util/NotBuilt.h"

// Returns null, so a caller must check before it calls initWith.
LadderBattleScene* LadderBattleScene::create() {
    notBuilt("LadderBattleScene::create");
    return nullptr;
}

void LadderBattleScene::initWith(TAVBattleReward* /*reward*/,
                                 const std::vector<engine::Ref<TAVControl>>& /*controls*/) {
    notBuilt("LadderBattleScene::initWith");
}

void LadderBattleScene::setTabFlag(int /*tab*/) {
    notBuilt("LadderBattleScene::setTabFlag");
}
