/*
 * Records today's sign-in and shows its reward. execute updates CWorld and the player's data
 * first, then opens the popup and tells the open sign-in windows, so these find the new state.
 */
#include "game/answers/response/TAVResponseCheckIn.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/popup/ItemGetPopup.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/world/TAVLoginRewardPopupView.h"
#include "game/world/CWorld.h"

std::string TAVResponseCheckIn::toString() {
    return "CheckIn " + TAVResponse::toString();
}

void TAVResponseCheckIn::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    // A failed answer leaves the item and the count at 0; execute returns before it would show
    // them.
    if (hasFailed()) return;
    itemID = in->readInt();
    itemCount = in->readInt();
}

void TAVResponseCheckIn::execute() {
    if (toastFailure()) return;
    CWorld::instance()->setHasCheckInReward(true);
    // No total is read from the answer, so the count is raised here: 4 becomes 5.
    if (TAVPlayer* player = CWorld::instance()->getMyPlayerData()) {
        player->setCheckInCount(player->getCheckInCount() + 1);
    }
    ItemGetPopup* popup = ItemGetPopup::createView();
    popup->updateViewWithData({{itemID, itemCount}});
    popup->showOverScene();
    for (auto* signIn : openViews<TAVLoginRewardPopupView>()) signIn->onGetReward();
}
