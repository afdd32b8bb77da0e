#pragma once

#include "game/view/popup/TAVBasePopupView.h"

/// The rewards for the players who have done the most damage to the world boss.
class TAVRankRewardPopView : public TAVBasePopupView {
public:
    TAVRankRewardPopView() : TAVBasePopupView(PopupType::Large) { setTitle("伤害排行奖励"); }
};
