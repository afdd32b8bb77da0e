/*
 * Passes the ranking call on to notBuilt by name; neither ranks nor myDamage is kept.
 */
#include "game/scene/TAVWorldBossScene.h"

#include "engine/util/NotBuilt.h"

void TAVWorldBossScene::refreshDamageRankListView(
    const std::vector<engine::Ref<TAVWorldBossDamage>>& /*ranks*/, int /*myDamage*/) {
    notBuilt("TAVWorldBossScene::refreshDamageRankListView");
}
