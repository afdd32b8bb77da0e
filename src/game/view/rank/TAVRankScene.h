#pragma once

#include <vector>

#include "game/view/rank/TAVRankView.h"
#include "game/view/scene/WindowScene.h"

class TAVBattleLog;
class TAVLadder;
class TAVShopItem;

/// The ladder. It is filled before it is shown.
class TAVRankScene : public WindowScene<TAVRankView> {
public:
    TAVRankScene() : WindowScene(SYNCS_STEPS) { makeView(); }

    void refreshChallengeLadderView(const std::vector<engine::Ref<TAVLadder>>& opponents, int challengeTimes);
    void refreshLadderBattleLogView(const std::vector<engine::Ref<TAVBattleLog>>& battles);
    void refreshLadderExchangeView(const std::vector<engine::Ref<TAVShopItem>>& offers);
    void refreshLadderExchangeItemInfo();
    /// The ladder is reset at this time, in seconds since 1970.
    void refreshRankListView(const std::vector<engine::Ref<TAVLadder>>& ranks, int myRank, int resetTime);
};
