/*
 * Declares one refresh call for each ladder list, which is handed over whole, plus one without
 * arguments for the item details.
 */
#pragma once

#include <vector>

#include "game/scene/TAVBaseScene.h"
#include "platform/engine/base/Ref.h"

// Forward declarations are enough, because the lists are only passed by reference; code that uses
// the items needs the full classes.
class TAVBattleLog;
class TAVLadder;
class TAVShopItem;

/// The ladder.
class TAVRankScene : public TAVBaseScene {
public:
    void refreshChallengeLadderView(const std::vector<engine::Ref<TAVLadder>>& opponents, int challengeTimes);
    void refreshLadderBattleLogView(const std::vector<engine::Ref<TAVBattleLog>>& battles);
    void refreshLadderExchangeView(const std::vector<engine::Ref<TAVShopItem>>& offers);
    void refreshLadderExchangeItemInfo();
    void refreshRankListView(const std::vector<engine::Ref<TAVLadder>>& ranks, int myRank,
                             int resetTime);  ///< The time of the next reset in seconds.
};
