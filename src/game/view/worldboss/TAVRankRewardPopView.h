#pragma once

#include "game/view/popup/TAVBasePopupView.h"

/// What a rank among those who have hurt the world boss brings.
class TAVRankRewardPopView : public TAVBasePopupView {
public:
    TAVRankRewardPopView() : TAVBasePopupView(PopupType::Large) { setTitle("伤害排行奖励"); }
};
