#pragma once

#include "game/view/LayoutView.h"

class TAVLoginReward;

/// The gift for a day's sign-in.
class PanelLoginRewardItemIcon : public LayoutView<PanelLoginRewardItemIcon> {
public:
    static constexpr const char* LAYOUT = "loginRewardItem";
    static constexpr engine::Size ROW_SIZE{78, 78};
    static const LayoutBindings<PanelLoginRewardItemIcon> s_bindings;

    enum State { NotReached = 0, Taken = 1, Open = 2 };

    void setLoginReward(const TAVLoginReward* reward, int state);  ///< A State.
    void showLoginState(int state);                                ///< Any other changes nothing.

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Sprite> m_flagIcon;
    engine::Weak<engine::Sprite> m_shadeIcon;
    engine::Weak<engine::Layer> m_itemLayer;
};
