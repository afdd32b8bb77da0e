#pragma once

#include "game/data/tables/TableRows.h"
#include "game/data/world/TAVOnlineReward.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A row of the list of gifts for staying in the game. The player gets them one after the other.
class PanelCellOnlineReward : public LayoutView<PanelCellOnlineReward> {
public:
    static constexpr const char* LAYOUT = "cellOnlineReward";
    static constexpr engine::Size ROW_SIZE{382, 70};
    static const LayoutBindings<PanelCellOnlineReward> s_bindings;

    /// The current gift is the one that the player waits for, or can take now.
    enum State { Unknown = -1, Claimed = 1, Later = 2, Current = 3 };

    void setData(const TAVOnlineReward* reward);
    void refreshType(int state);  ///< To a State. The current gift counts down the time.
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

class PanelOnlineRewardTable : public ListLayer<PanelOnlineRewardData> {
public:
    void updateCellList(const TableRows<TAVOnlineReward>& rewards) {
        showRecords(rewards, NullRecord::IsLeftOut);
    }
    /// Shows the gifts before this one as taken, and scrolls down when it is far down the list.
    void setOnlineInfoIndex(int currentRewardID);
};
