#pragma once

#include "game/data/tables/TableRows.h"
#include "game/data/world/TAVOnlineReward.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A gift for staying in the game: taken, waited for, or ready to be taken.
class PanelCellOnlineReward : public LayoutView<PanelCellOnlineReward> {
public:
    static constexpr const char* LAYOUT = "cellOnlineReward";
    static constexpr engine::Size ROW_SIZE{382, 70};
    static const LayoutBindings<PanelCellOnlineReward> s_bindings;

    /// How a gift stands to the one that is waited for now.
    enum State { Unknown = -1, Claimed = 1, Later = 2, Current = 3 };

    void setData(const TAVOnlineReward* reward);
    void refreshType(int state);  ///< A State. The current one counts down, and can then be taken.
    void setHighlight(bool highlight);

private:
    void countDown();
    void updateTime();
    void onGetRewardPressed();

    int m_rewardID = 0;
    int m_minutes = 0;
    engine::Weak<engine::Button> m_background;
    engine::Weak<engine::Label> m_itemName;
    engine::Weak<engine::Sprite> m_itemIcon;
    engine::Weak<engine::Label> m_time;
    engine::Weak<engine::Button> m_get;
    engine::Weak<engine::Sprite> m_claimed;
    engine::Weak<engine::Layer> m_info;
};

/// A gift for staying in the game, in the list of all.
class PanelOnlineRewardData : public ViewCellData<PanelCellOnlineReward> {
public:
    explicit PanelOnlineRewardData(TAVOnlineReward* reward) : m_reward(reward) {}

    TAVOnlineReward* getOnlineReward() const { return m_reward; }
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
    int m_state = PanelCellOnlineReward::Unknown;
};

/// The gifts for staying in the game, in the order in which they come.
class PanelOnlineRewardTable : public ListLayer<PanelOnlineRewardData> {
public:
    void updateCellList(const TableRows<TAVOnlineReward>& rewards) {
        showRecords(rewards, NullRecord::IsLeftOut);
    }
    /// Those before it are taken. One far down the list scrolls into sight.
    void setOnlineInfoIndex(int currentRewardID);
};
