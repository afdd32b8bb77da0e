#pragma once

#include "game/view/LayoutView.h"

/// One item from the rewards of a mission. Only developers use this view, to look at its layout. The game
/// shows a PanelMissionInfo.
class PanelMissionRewardInfo : public LayoutView<PanelMissionRewardInfo> {
public:
    static constexpr const char* LAYOUT = "rewardInfo";
    static const LayoutBindings<PanelMissionRewardInfo> s_bindings;

    void setBg(int quality);  ///< 0 to 4. Lower numbers count as 0, higher ones as 4.
    void setIcon(int bagIcon);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Label> m_labelName;
    engine::Weak<engine::Sprite> m_spriteIcon;
    engine::Weak<engine::Layer> m_layerBg;
};
