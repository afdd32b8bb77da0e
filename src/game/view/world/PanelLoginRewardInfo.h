#pragma once

#include "game/view/LayoutView.h"
#include "game/view/item/BaseItemIcon.h"

class TAVLoginReward;

/// What a day's sign-in brings: the item, its name and how many.
class PanelLoginRewardInfo : public LayoutView<PanelLoginRewardInfo, BaseItemIcon> {
public:
    static constexpr const char* LAYOUT = "loginRewardInfo";
    static const LayoutBindings<PanelLoginRewardInfo> s_bindings;

    void setLoginReward(const TAVLoginReward* reward);

private:
    void onSurePressed();  ///< Takes its popup off.

    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Label> m_count;
};
