#pragma once

#include "game/battle/TAVBattle.h"
#include "game/data/TAVAction.h"
#include "game/data/battle/TAVBattleReward.h"
#include "platform/engine/base/Ref.h"

/// Brings the result of a battle to the battle scene.
class TAVUpdateBattleResultAction : public TAVAction {
public:
    TAVUpdateBattleResultAction();

    TAVBattle::ResultType getResult() const { return m_result; }
    void setResult(TAVBattle::ResultType result) { m_result = result; }
    TAVBattleReward* getReward() const { return m_reward; }  ///< Null when nothing was won.
    void setReward(TAVBattleReward* reward) { m_reward = reward; }

private:
    TAVBattle::ResultType m_result = TAVBattle::NoResult;
    engine::Ref<TAVBattleReward> m_reward;
};
