/*
 * Shows the timed online gifts and the monthly sign-in rewards in their waiting and finished
 * states. The two helpers first put the state into the notification manager, the player or the
 * world, and only then create the popup. The last page takes one reward row from the tables and
 * needs neither helper.
 */
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVLoginReward.h"
#include "game/view/world/OnlineRewardPopView.h"
#include "game/view/world/TAVLoginRewardInfoPopupView.h"
#include "game/view/world/TAVLoginRewardPopupView.h"
#include "game/world/TAVNotificationMgr.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/EnterMap.h"

namespace {

void showGifts(engine::Scene* stage, int seconds) {
    constexpr int kCurrent = 4;
    // The manager and the popup must speak of the same gift, hence one constant for both. 754
    // seconds is a wait of 12 minutes and 34 seconds; 0 is the gift that is ready.
    TAVNotificationMgr::instance()->setNewOnlienReward(seconds, kCurrent);
    OnlineRewardPopView* gifts = OnlineRewardPopView::create();
    gifts->setOnlineInfoIndex(kCurrent);
    stage->addChild(gifts);
}

void showMonth(engine::Scene* stage, int signIns, bool takenToday) {
    const auto player = engine::adopt(new TAVPlayer);
    player->setCheckInCount(signIns);
    enterVillage(player);
    // The count belongs to the player but today's mark to the world. Both are in place before the
    // popup is refreshed.
    CWorld::instance()->setHasCheckInReward(takenToday);
    TAVLoginRewardPopupView* month = TAVLoginRewardPopupView::create();
    month->refreshLoginRewardView();
    stage->addChild(month);
}

const GalleryPages kPages = {
    {"online-gifts", [](engine::Scene* stage) { showGifts(stage, 754); }},
    {"online-gift-ready", [](engine::Scene* stage) { showGifts(stage, 0); }},
    {"sign-in", [](engine::Scene* stage) { showMonth(stage, 11, false); }},
    {"sign-in-done", [](engine::Scene* stage) { showMonth(stage, 31, true); }},
    {"sign-in-gift",
     [](engine::Scene* stage) {
         TableRows<TAVLoginReward> month;
         CGameData::instance()->getLoginRewardList(month, 12);
         TAVLoginRewardInfoPopupView* gift = TAVLoginRewardInfoPopupView::create();
         // back() takes the last row and needs at least one, so the tables must give rewards for
         // the 12 asked for above.
         gift->setLoginReward(month.back(), true);
         stage->addChild(gift);
     }},
};

}  // namespace
