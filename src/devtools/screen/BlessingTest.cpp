/*
 * Offers one entry that logs reward data and two that open the views for donations and prayers.
 */
#include "devtools/screen/BlessingTest.h"

#include "game/data/item/DonateReward.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/view/blessing/PanelDonateView.h"
#include "game/view/blessing/PanelPrayerView.h"

namespace {

void logDonateRewards() {
    // Asks for the counts 0 to 99, and passes over those that have no reward.
    for (int count = 0; count < 100; count++) {
        const engine::Ref<DonateReward> reward = TAVGameDB::instance()->getDonateReward(count);
        if (reward) engine::log("reward=%s", reward->toString().c_str());
    }
}

}  // namespace

BlessingTest::BlessingTest() {
    createTestMenu({
        {"testDonateRewardData", logDonateRewards},
        opens<PanelDonateView>("testDonateView"),
        opens<PanelPrayerView>("testPrayerView"),
    });
}
