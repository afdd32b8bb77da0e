#include "game/view/world/OnlineRewardPopView.h"

#include "engine/util/NotBuilt.h"

OnlineRewardPopView* OnlineRewardPopView::create() {
    notBuilt("OnlineRewardPopView::create");
    return nullptr;
}

void OnlineRewardPopView::setOnlineInfoIndex(int /*rewardID*/) {
    notBuilt("OnlineRewardPopView::setOnlineInfoIndex");
}
