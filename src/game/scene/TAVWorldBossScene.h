#pragma once

#include <vector>

#include "game/scene/TAVBaseScene.h"
#include "platform/engine/base/Ref.h"

class TAVWorldBossDamage;

/// The boss that all players fight together.
class TAVWorldBossScene : public TAVBaseScene {
public:
    void refreshDamageRankListView(const std::vector<engine::Ref<TAVWorldBossDamage>>& ranks, int myDamage);
};
