/*
 * Presses its way through the well as a player would, with prayers, donations and payment answered
 * by the servers. What the stored player owns is set in enter(), before he logs in, and the checks
 * read the bag and the player's data once the screen shows that an answer has come. The order
 * counts: a gift has to be off the screen before the next button is pressed.
 */
#include "game/data/item/TAVBag.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/requests/RechargeRequests.h"
#include "game/view/blessing/PrayAniView.h"
#include "game/view/blessing/TAVBlessingScene.h"
#include "game/view/scene/TAVSceneManager.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "services/Player.h"
#include "tests/support/InTheGame.h"

using BlessingByTouch = InTheGame;

TEST_F(BlessingByTouch, BringsGiftsAndSilverThatLast) {
    constexpr int32_t kCharm = 60000001, kProvisions = 50050;
    enter([](services::Player& player) {
        player.level = 20;
        player.silver = 0;
        // One charm pays for one prayer, so none may be left in the bag afterwards.
        player.items = {{.slot = 20, .id = kCharm}};
    });
    TAVSceneManager::gotoBlessing();
    waitForScene<TAVBlessingScene>("the well");
    Screen::press("祷告");
    Screen::press("祷告1次");
    Screen::press("确定");
    Screen::waitUntil([] { return Screen::foremost<PrayAniView>() != nullptr; }, "the gift");
    EXPECT_EQ(Screen::foremost<PrayAniView>()->items.size(), 1u);
    EXPECT_EQ(TAVBag::instance()->getItemCountFromBag(kCharm), 0);
    Screen::foremost<PrayAniView>()->removeFromParent();

    Screen::press("捐献");
    Screen::press("捐献1次");
    Screen::waitFor("捐献次数：1/20");
    const int32_t silver = player().get(TAVAttrID::Money3);
    // He came with no silver, so whatever is here was won or earned at the well.
    EXPECT_GE(silver, 800);
    const int provisions = TAVBag::instance()->getItemCountFromBag(kProvisions);
    Screen::press("领取奖励");
    Screen::waitFor("累计捐献5次可获得以下奖励");
    // Compared with the count just before the press, since the prayer may have brought the same
    // item.
    EXPECT_EQ(TAVBag::instance()->getItemCountFromBag(kProvisions), provisions + 1);

    comeBack();
    // Read again after coming back, to show that the servers kept the donation, the reward and the
    // silver.
    EXPECT_EQ(player().getDonateCount(), 1);
    EXPECT_EQ(player().getGetRewardDonateCount(), 1);
    EXPECT_EQ(player().get(TAVAttrID::Money3), silver);
}

TEST_F(BlessingByTouch, OffersTenDonationsAtOnceWhenTheyAreEarnedMeanwhile) {
    constexpr int32_t kSmallestPackage = 1;
    enter([](services::Player& player) {
        player.vipLevel = 4;
        player.paid = 1'000'000;  // with the next payment it counts
    });
    TAVSceneManager::gotoBlessing();
    waitForScene<TAVBlessingScene>("the well");
    // Gray means that the background is tinted with something other than white. A missing button
    // gives false, so the first check also proves that the button is there at VIP 4.
    const auto isGray = [] {
        const auto buttons = Screen::all<engine::Button>();
        const auto ten = std::ranges::find_if(
            buttons, [](const engine::Button* button) { return button->title() == "捐献10次"; });
        return ten != buttons.end() && (*ten)->background()->color() != engine::Color3{255, 255, 255};
    };
    EXPECT_TRUE(isGray());
    RechargeRequests::sendPayOrder(kSmallestPackage);
    Screen::waitUntil([] { return player().getRealVipLevel() >= 5; }, "the new level");
    EXPECT_FALSE(isGray());
}
