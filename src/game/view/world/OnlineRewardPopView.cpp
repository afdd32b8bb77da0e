#include "game/view/world/OnlineRewardPopView.h"

#include "engine/util/NotBuilt.h"

void OnlineRewardPopView::setOnlineInfoIndex(int /*rewardID*/) {
    notBuilt("OnlineRewardPopView::setOnlineInfoIndex");
}
