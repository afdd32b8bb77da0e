#pragma once

#include <vector>

#include "game/scene/TAVBaseScene.h"
#include "platform/engine/base/Ref.h"

class TAVBattleReward;
class TAVControl;

/// Plays a battle of the ladder that is already decided.
class LadderBattleScene : public TAVBaseScene {
public:
    static LadderBattleScene* create();
    void initWith(
        TAVBattleReward* reward,
        const std::vector<engine::Ref<TAVControl>>& controls);  ///< What the server recorded, in its order.
    void backToPreviousScene() override {}
    void setTabFlag(int tab);  ///< The page of the ladder to return to: 0 challenge, 2 replay.
};
