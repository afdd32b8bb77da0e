/*
 * Wraps the world boss window in a scene of its own and hands the ranking on to it.
 */
#pragma once

#include <vector>

#include "game/view/scene/WindowScene.h"
#include "game/view/worldboss/TAVWorldBossView.h"

class TAVWorldBossDamage;

/// The boss that all players fight together.
class TAVWorldBossScene : public WindowScene<TAVWorldBossView> {
public:
    static TAVWorldBossScene* create() { return engine::createWithInit<TAVWorldBossScene>(); }
    TAVWorldBossScene() : WindowScene(!SYNCS_STEPS) {}

    void refreshDamageRankListView(const std::vector<engine::Ref<TAVWorldBossDamage>>& ranks, int myDamage) {
        // A ranking that comes while there is no view is dropped.
        if (getView()) getView()->refreshDamageRankListView(ranks, myDamage);
    }
};
