#pragma once

#include <vector>

#include "game/battle/QVAnim.h"
#include "game/data/TAVAction.h"
#include "platform/engine/base/Ref.h"

/// Brings a round to the battle scene, which plays it.
class TAVUpdateBattleAnimAction : public TAVAction {
public:
    using AnimList = std::vector<engine::Ref<QVAnim>>;

    TAVUpdateBattleAnimAction();

    int getRound() const { return m_round; }  ///< The number of the next round.
    void setRound(int round) { m_round = round; }
    const AnimList& getAnimList() const { return m_animList; }
    void setAnimList(const AnimList& animList);

private:
    int m_round = 0;
    AnimList m_animList;
};
