#pragma once

#include "game/view/LayoutView.h"

class TAVOnlineReward;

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
