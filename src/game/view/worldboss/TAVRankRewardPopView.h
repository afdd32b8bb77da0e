#pragma once

#include "game/view/popup/TAVBasePopupView.h"

/// The window for the rewards of the players who have done the most damage to the world boss. It shows only a
/// title.
class TAVRankRewardPopView : public TAVBasePopupView {
public:
    TAVRankRewardPopView() : TAVBasePopupView(PopupType::Large) { setTitle("伤害排行奖励"); }
};
