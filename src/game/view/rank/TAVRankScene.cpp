/*
 * Passes the data for the ladder window on to its view, which hands it to the right page. Nothing
 * is stored here: a call that finds no view is dropped, so the data would have to be delivered
 * again. The constructor makes the view, which lets these methods fill the window before it is
 * shown.
 */
#include "game/view/rank/TAVRankScene.h"

void TAVRankScene::refreshChallengeLadderView(const std::vector<engine::Ref<TAVLadder>>& opponents,
                                              int challengeTimes) {
    // The page takes `challengeTimes` as the number of challenges already used, not as the number
    // left.
    if (getView()) getView()->refreshChallengeLadderView(opponents, challengeTimes);
}

void TAVRankScene::refreshLadderBattleLogView(const std::vector<engine::Ref<TAVBattleLog>>& battles) {
    if (getView()) getView()->refreshLadderBattleLogView(battles);
}

void TAVRankScene::refreshLadderExchangeView(const std::vector<engine::Ref<TAVShopItem>>& offers) {
    if (getView()) getView()->refreshLadderExchangeView(offers);
}

void TAVRankScene::refreshLadderExchangeItemInfo() {
    if (getView()) getView()->refreshLadderExchangeItemInfo();
}

void TAVRankScene::refreshRankListView(const std::vector<engine::Ref<TAVLadder>>& ranks, int myRank,
                                       int resetTime) {
    if (getView()) getView()->refreshRankListView(ranks, myRank, resetTime);
}
