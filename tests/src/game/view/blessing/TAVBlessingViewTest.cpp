/*
 * Opens the blessing window in a village scene without servers and compares its texts, buttons and
 * questions with the state of the player. That state is written straight into the player and the
 * bag, mostly before the window is created; when it changes under an open window, refreshView()
 * has to follow. A button that invites a touch runs an action, which is how the tests tell that it
 * pulses. The view of the won gifts is tried by itself at the end.
 */
#include "game/view/blessing/TAVBlessingView.h"

#include "game/data/config/TAVGameCfg.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/tables/CGameData.h"
#include "game/view/blessing/PrayAniView.h"
#include "game/view/item/PanelItemIconNew.h"
#include "services/Offers.h"
#include "tests/support/Screen.h"
#include "tests/support/VillageViews.h"

namespace {

class TAVBlessingViewTest : public VillageViews {
protected:
    TAVBlessingViewTest() {
        TAVGameCfg::init();
        // The bag is a singleton: a charm left by another test would change what a prayer costs.
        // It's emptied again at the end for the same reason.
        TAVBag::instance()->clear();
    }
    ~TAVBlessingViewTest() override { TAVBag::instance()->clear(); }

    // Writes the numbers into the player before the window is created, as nothing refreshes it
    // afterwards. Remove the window before opening another one, or button() may find a button of
    // the old one.
    TAVBlessingView* open(int8_t vipLevel = 0, int32_t donations = 0, int32_t rewarded = 0) {
        player->m_vipLevel = vipLevel;
        player->set(TAVAttrID::DonateCount, donations);
        player->set(TAVAttrID::GetRewardDonateCount, rewarded);
        auto* window = TAVBlessingView::createView();
        scene->addChild(window);
        engine::TestDriver::frames(2);
        return window;
    }
    // Gives the first button with exactly this title, or null if none is shown, which pulses()
    // takes as not pulsing.
    static engine::Button* button(const std::string& title) {
        for (engine::Button* each : Screen::all<engine::Button>())
            if (each->title() == title) return each;
        return nullptr;
    }
    static bool pulses(const std::string& title) {
        return button(title) && button(title)->runningActions() > 0;
    }
};

}  // namespace

TEST_F(TAVBlessingViewTest, HasTheLayoutsThatTheCodeNeeds) {
    // The list has to be empty; if it isn't, the failure prints its entries.
    EXPECT_EQ(PanelDonateView::checkLayout(), std::vector<std::string>());
    EXPECT_EQ(PanelPrayerView::checkLayout(), std::vector<std::string>());
}

TEST_F(TAVBlessingViewTest, ShowsWhatDonationsCostAndEarn) {
    // VIP 2 may donate 24 times: after 20 a single donation still pulses, after 24 it doesn't.
    // With 20 donated and the reward for 5 taken, the one for 10 is due and its button pulses. At
    // VIP 12 no reward is left after the one for 50, yet donating goes on.
    const struct {
        int8_t vip;
        int32_t donations, rewarded;
        std::vector<std::string> texts;
        bool one, ten, reward;  // what pulses
    } cases[] = {
        {0, 0, 0, {"捐献次数：0/20", "X 0", "累计捐献1次可获得以下奖励"}, true, false, false},
        {2, 20, 5, {"捐献次数：20/24", "X 100", "累计捐献10次可获得以下奖励"}, true, false, true},
        {2, 24, 10, {"累计捐献20次可获得以下奖励"}, false, false, true},
        {5, 0, 0, {"捐献次数：0/30", "X 200"}, true, true, false},
        {5, 20, 20, {"累计捐献30次可获得以下奖励"}, true, false, false},  // with exactly ten left
        {12, 70, 50, {"已达最大捐献次数"}, true, false, false},
    };
    for (const auto& [vip, donations, rewarded, texts, one, ten, reward] : cases) {
        SCOPED_TRACE(testing::Message() << "VIP " << int{vip} << " with " << donations);
        TAVBlessingView* window = open(vip, donations, rewarded);
        for (const std::string& text : texts) EXPECT_TRUE(Screen::shows(text)) << text << Screen::texts();
        EXPECT_EQ(pulses("捐献1次"), one);
        EXPECT_EQ(pulses("捐献10次"), ten);
        EXPECT_EQ(pulses("领取奖励"), reward);
        window->removeFromParent();
    }
}

TEST_F(TAVBlessingViewTest, OffersTenDonationsAtOnceFromVip5On) {
    // At VIP 3 the button is missing, at VIP 4 it shows but answers with the level it needs, and
    // at VIP 5 it asks for confirmation.
    TAVBlessingView* window = open(3);
    EXPECT_FALSE(button("捐献10次"));
    window->removeFromParent();
    window = open(4);
    Screen::press("捐献10次");
    Screen::waitFor("该功能vip5开放");
    window->removeFromParent();
    window = open(0);
    // The window was built for VIP 0, without the second button, so the refresh has to add it and
    // make room.
    player->m_vipLevel = 5;  // he has just paid
    window->refreshView(BlessViewType::Donation);
    const engine::Button* single = button("捐献1次");
    // The right edge of the single button must lie left of the other one, so that they don't
    // overlap.
    EXPECT_LT(single->toWorldSpace({}).x + single->contentSize().width,
              button("捐献10次")->toWorldSpace({}).x);
    Screen::press("捐献10次");
    Screen::waitFor("确认捐献10次吗?");
}

TEST_F(TAVBlessingViewTest, AsksWhatAPrayerMayCost) {
    TAVBlessingView* window = open();
    Screen::press("祷告");
    EXPECT_TRUE(Screen::shows("X 250") && Screen::shows("X 2250"));
    Screen::press("祷告1次");
    Screen::waitFor("花费250钻石祷告1次吗?");
    Screen::press("取消");
    // With a charm in the bag the same button asks for the charm instead of 250 diamonds. The bag
    // changes behind the open window, hence the refresh.
    TAVBag::instance()->addItem(CGameData::instance()->getItem(TAVGameCfg::ITEM_GOOD_LUCK_CHARM), 1);
    window->refreshView(BlessViewType::Prayer);
    Screen::press("祷告1次");
    Screen::waitFor("花费1张祷告卷祷告1次吗?");
}

TEST_F(TAVBlessingViewTest, NamesOnlyGiftsThatCanBeWon) {
    // The path is relative, so the test must run from the directory that holds resources.
    const services::Offers offers = services::readOffers("resources/offers.txt");
    // Checked in one direction: what the window names must be among the prizes, while a prize may
    // go unnamed.
    for (const int32_t item : TAVGameCfg::PRAYER_ITEM_LIST)
        EXPECT_TRUE(std::ranges::any_of(offers.prizes, [item](const services::Prize& prize) {
            return prize.goods.id == item;
        })) << item;
}

TEST_F(TAVBlessingViewTest, ShowsAsManyGiftsAsThereAreAndGoesWithATouch) {
    constexpr engine::Point kBesideAllGifts{20, 700};
    // No gift at all must still come to an end, and of twelve no more than ten are shown.
    for (const size_t gifts : {0u, 1u, 3u, 12u}) {
        PrayAniView* view = PrayAniView::create();
        view->items.assign(gifts, {50013, 2});
        scene->addChild(view);
        engine::TestDriver::tap(kBesideAllGifts.x, kBesideAllGifts.y);
        engine::TestDriver::frame();
        EXPECT_TRUE(Screen::foremost<PrayAniView>()) << "not before the end";
        size_t most = 0;
        Screen::waitUntil(
            [&] {
                // Icons may come one after another and go with the view, so the highest count is
                // kept, and it's taken before the tap that may close the view.
                most = std::max(most, Screen::all<PanelItemIconNew>().size());
                engine::TestDriver::tap(kBesideAllGifts.x, kBesideAllGifts.y);
                return !Screen::foremost<PrayAniView>();
            },
            "the end");
        EXPECT_EQ(most, std::min<size_t>(gifts, 10));
    }
}
