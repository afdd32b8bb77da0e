#include "game/view/world/TAVLoginRewardPopupView.h"

#include "engine/util/NotBuilt.h"

TAVLoginRewardPopupView* TAVLoginRewardPopupView::create() {
    notBuilt("TAVLoginRewardPopupView::create");
    return nullptr;
}

void TAVLoginRewardPopupView::refreshLoginRewardView() {
    notBuilt("TAVLoginRewardPopupView::refreshLoginRewardView");
}

void TAVLoginRewardPopupView::onGetReward() {
    notBuilt("TAVLoginRewardPopupView::onGetReward");
}
