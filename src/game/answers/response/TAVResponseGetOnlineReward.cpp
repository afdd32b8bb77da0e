/*
 * Handles the claim of an online reward. Parsing collects pairs of item and count; execute sets
 * the notice, then either takes back the claim or shows the items in a popup.
 */
#include "game/answers/response/TAVResponseGetOnlineReward.h"

#include "engine/util/QVDataBlock.h"
#include "game/view/popup/ItemGetPopup.h"
#include "game/view/world/OnlineRewardPopView.h"
#include "game/world/TAVNotificationMgr.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseGetOnlineReward::toString() {
    return "GetOnlineReward " + TAVResponse::toString();
}

void TAVResponseGetOnlineReward::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    // A count of 0 or less reads no pairs, and the loop also ends when the data runs out.
    for (int left = in->readSignedByte(); left > 0 && in->canReadNext(); --left) {
        const int item = in->readInt();
        itemList.push_back({item, in->readSignedByte()});
    }
}

void TAVResponseGetOnlineReward::execute() {
    log("TAVResponseGetOnlineReward: execute");
    // After a failure the reward still waits for the player.
    TAVNotificationMgr* notices = TAVNotificationMgr::instance();
    notices->show(TAVNotificationMgr::OnlineReward, hasFailed());
    if (toastFailure()) {
        // Reset before the refresh, so that an open view finds the claim already taken back.
        notices->setClaimedRewardID(0);
        OnlineRewardPopView::refreshIfOpen();
        return;
    }
    ItemGetPopup* popup = ItemGetPopup::createView();
    popup->updateViewWithData(itemList);
    popup->showOverScene();
}
