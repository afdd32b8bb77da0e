#pragma once

#include "game/view/LayoutView.h"

class TAVDailyTarget;

/// A row of the day's targets: how far the player is, and what he gets for it.
class PanelCellDailyTarget : public LayoutView<PanelCellDailyTarget> {
public:
    static constexpr const char* LAYOUT = "cellDailyTarget";
    static constexpr engine::Size ROW_SIZE{382, 70};
    static const LayoutBindings<PanelCellDailyTarget> s_bindings;

    void setData(const TAVDailyTarget* target);

private:
    void onGetRewardPressed();

    int m_targetID = 0;
    engine::Weak<engine::Button> m_background;
    engine::Weak<engine::Label> m_targetName;
    engine::Weak<engine::Sprite> m_targetIcon;
    engine::Weak<engine::Button> m_get;
    engine::Weak<engine::Sprite> m_taken;
    engine::Weak<engine::Layer> m_info;
    engine::Weak<engine::Label> m_rewardExp;
    engine::Weak<engine::Label> m_rewardItem;
};
