#include "game/view/world/TAVLoginRewardPopupView.h"

#include "engine/util/NotBuilt.h"

void TAVLoginRewardPopupView::onGetReward() {
    notBuilt("TAVLoginRewardPopupView::onGetReward");
}
