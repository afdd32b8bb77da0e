/*
 * Pairs a sign-in gift with its state as a grid record; fill passes both to the cell view
 * together.
 */
#pragma once

#include "game/data/world/TAVLoginReward.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/world/PanelLoginRewardItemIcon.h"

/// A day in the grid of the month.
class PanelLoginRewardItemIconData : public ViewCellData<PanelLoginRewardItemIcon> {
public:
    PanelLoginRewardItemIconData(TAVLoginReward* reward, int state) : m_reward(reward), m_state(state) {}

    TAVLoginReward* getloginReward() const { return m_reward; }
    void setloginReward(TAVLoginReward* reward) { m_reward = reward; }
    int getloginState() const { return m_state; }  ///< A PanelLoginRewardItemIcon::State.
    // Changes the stored number only. A view that is already filled keeps its marks until it is
    // filled again or gets showLoginState.
    void setloginState(int state) { m_state = state; }

private:
    void fill(PanelLoginRewardItemIcon* view) override { view->setLoginReward(m_reward, m_state); }

    engine::Ref<TAVLoginReward> m_reward;
    int m_state;
};
