#pragma once

#include "game/view/LayoutView.h"
#include "game/view/item/BaseItemIcon.h"

class TAVLoginReward;

/// The gift for a sign-in: the item, its name and the number of pieces.
class PanelLoginRewardInfo : public LayoutView<PanelLoginRewardInfo, BaseItemIcon> {
public:
    static constexpr const char* LAYOUT = "loginRewardInfo";
    static const LayoutBindings<PanelLoginRewardInfo> s_bindings;

    void setLoginReward(const TAVLoginReward* reward);

private:
    void onSurePressed();  ///< Closes the popup.

    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Label> m_count;
};
