/*
 * Receives the lists for the ladder's pages and reports the call to notBuilt by name. The lists
 * come by const reference and are neither read nor copied, so the caller's objects stay as they
 * were.
 */
#include "game/scene/TAVRankScene.h"

#include "engine/util/NotBuilt.h"

void TAVRankScene::refreshChallengeLadderView(const std::vector<engine::Ref<TAVLadder>>& /*opponents*/,
                                              int /*challengeTimes*/) {
    notBuilt("TAVRankScene::refreshChallengeLadderView");
}

void TAVRankScene::refreshLadderBattleLogView(const std::vector<engine::Ref<TAVBattleLog>>& /*battles*/) {
    notBuilt("TAVRankScene::refreshLadderBattleLogView");
}

void TAVRankScene::refreshLadderExchangeView(const std::vector<engine::Ref<TAVShopItem>>& /*offers*/) {
    notBuilt("TAVRankScene::refreshLadderExchangeView");
}

void TAVRankScene::refreshLadderExchangeItemInfo() {
    notBuilt("TAVRankScene::refreshLadderExchangeItemInfo");
}

// Neither myRank nor resetTime is stored, so a later call can't rely on them.
void TAVRankScene::refreshRankListView(const std::vector<engine::Ref<TAVLadder>>& /*ranks*/, int /*myRank*/,
                                       int /*resetTime*/) {
    notBuilt("TAVRankScene::refreshRankListView");
}
