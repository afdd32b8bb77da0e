#pragma once

#include "game/view/popup/TAVBasePopupView.h"

class PanelLoginRewardInfo;
class TAVLoginReward;

/// A closer look at the gift for one day's sign-in.
class TAVLoginRewardInfoPopupView : public TAVBasePopupView {
public:
    static TAVLoginRewardInfoPopupView* create();
    TAVLoginRewardInfoPopupView();

    void setLoginReward(const TAVLoginReward* reward, bool today);

private:
    engine::Ref<PanelLoginRewardInfo> m_info;
};
