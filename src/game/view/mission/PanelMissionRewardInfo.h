#pragma once

#include "game/view/LayoutView.h"

/// One thing that a mission brings. Developers look at its layout with it; the game shows a PanelMissionInfo.
class PanelMissionRewardInfo : public LayoutView<PanelMissionRewardInfo> {
public:
    static constexpr const char* LAYOUT = "rewardInfo";
    static const LayoutBindings<PanelMissionRewardInfo> s_bindings;

    void setBg(int quality);  ///< 0 to 4; others count as the nearest.
    void setIcon(int bagIcon);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Label> m_labelName;
    engine::Weak<engine::Sprite> m_spriteIcon;
    engine::Weak<engine::Layer> m_layerBg;
};
