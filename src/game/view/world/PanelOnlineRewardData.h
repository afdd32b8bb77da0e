/*
 * Keeps one gift and its state apart from the cell that draws them. A new state reaches a cell on
 * show at once; otherwise it waits here until fill hands gift and state to a cell.
 */
#pragma once

#include "game/data/world/TAVOnlineReward.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/world/PanelCellOnlineReward.h"

/// A gift for staying in the game, in the list of all.
class PanelOnlineRewardData : public ViewCellData<PanelCellOnlineReward> {
public:
    explicit PanelOnlineRewardData(TAVOnlineReward* reward) : m_reward(reward) {}

    TAVOnlineReward* getOnlineReward() const { return m_reward; }
    // Leaves a cell already on show as it is; only fill passes the gift on.
    void setOnlineReward(TAVOnlineReward* reward) { m_reward = reward; }

    void updateWithInfo(int state) {  ///< A PanelCellOnlineReward::State.
        m_state = state;
        refreshType();
    }
    void refreshType() {
        if (getCellNode()) getCellNode()->refreshType(m_state);
    }

    void onCellTouched(unsigned index) override {
        ViewCellData::onCellTouched(index);
        engine::log("onCellTouched %d", index);
    }

private:
    void fill(PanelCellOnlineReward* view) override {
        view->setData(m_reward);
        view->refreshType(m_state);
    }

    engine::Ref<TAVOnlineReward> m_reward;
    // Until updateWithInfo is called, fill gives the cell Unknown.
    int m_state = PanelCellOnlineReward::Unknown;
};
