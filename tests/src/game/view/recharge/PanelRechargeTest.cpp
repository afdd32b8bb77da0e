/*
 * Opens the recharge page and the VIP pages for players with chosen payments and levels, and reads
 * the result from the screen. The page takes its numbers from the shared player and TAVGameCfg, so
 * these are set before it is created, or updateVIPInfo() is called after a change. Offers come in
 * through setPayInfoList(), and a press on one hands it to the shared PayMgr and asks for
 * confirmation.
 */
#include "game/view/recharge/PanelRecharge.h"

#include "game/data/config/TAVGameCfg.h"
#include "game/view/recharge/VipView.h"
#include "game/world/trade/PayMgr.h"
#include "platform/engine/draw/Sprite.h"
#include "tests/support/Offers.h"
#include "tests/support/Screen.h"
#include "tests/support/VillageViews.h"

namespace {

class PanelRechargeTest : public VillageViews {
protected:
    PanelRecharge* open(int32_t paid, int8_t vipLevel) {
        TAVGameCfg::init();
        player->m_totalRecharge = paid;
        player->m_vipLevel = vipLevel;
        auto* page = PanelRecharge::createView();
        scene->addChild(page);
        return page;
    }
    /// How full the bar is, with "progress.png" behind it.
    static float bar() {
        // The bar is recognised by its height alone, so a change of the picture's height needs a
        // change here. If several sprites match, the last one counts; -1 says that none did.
        constexpr float kHeight = 24;
        float part = -1;
        for (const engine::Sprite* sprite : Screen::all<engine::Sprite>())
            if (sprite->contentSize().height == kHeight) part = sprite->scaleX();
        return part;
    }
};

}  // namespace

TEST_F(PanelRechargeTest, HasTheLayoutsThatTheCodeNeeds) {
    EXPECT_EQ(PanelRecharge::checkLayout(), std::vector<std::string>());
}

TEST_F(PanelRechargeTest, ShowsTheFirstGiftUntilSomethingIsPaid) {
    TAVGameCfg::init();
    // Fixed rewards keep the expected item name independent of what init() has loaded.
    TAVGameCfg::FIRST_PAY_REWARD = {60000001, 540003, 540012, 50013, 50030};
    PanelRecharge* page = PanelRecharge::createView();
    scene->addChild(page);
    EXPECT_TRUE(Screen::shows("好运祷告卷"));
    EXPECT_FALSE(Screen::showsPart("累计充值") || Screen::showsPart("蜂蜜面包"));

    // 6 paid and 24 still missing put the second level at 30.
    player->m_totalRecharge = 6;
    player->m_vipLevel = 1;
    page->updateVIPInfo();
    EXPECT_FALSE(Screen::shows("好运祷告卷"));
    EXPECT_TRUE(Screen::shows("6元") && Screen::shows("24元") && Screen::shows("VIP2")) << Screen::texts();
}

TEST_F(PanelRechargeTest, TellsHowFarItIsToTheNextLevel) {
    const struct {
        int32_t paid;
        int8_t level;
        std::string left;
        float bar;
    } cases[] = {{50, 2, "50元", 0.5f}, {150, 2, "-50元", 1}, {80000, 12, "VIP已满级！", 1}};
    for (const auto& [paid, level, left, part] : cases) {
        PanelRecharge* page = open(paid, level);
        EXPECT_TRUE(Screen::shows(left)) << Screen::texts();
        EXPECT_EQ(bar(), part) << paid;
        // The searches cover the whole screen, so a page left behind could answer for the next
        // case.
        page->removeFromParent();
    }
}

TEST_F(PanelRechargeTest, AsksBeforeItOrders) {
    const auto plain = offerFor(6, 60), withGift = offerFor(98, 980, 2, 540003);
    open(0, 0)->setPayInfoList({plain, withGift});
    Screen::press("980钻石");
    // The offer is handed over as soon as it is pressed, before the player confirms.
    EXPECT_EQ(PayMgr::instance()->getPayInfo(), withGift);
    EXPECT_TRUE(Screen::showsPart(" X 2")) << Screen::texts();
    Screen::press("确定");
    engine::TestDriver::frame();
    EXPECT_FALSE(Screen::shows("确定"));

    Screen::press("60钻石");
    EXPECT_EQ(PayMgr::instance()->getPayInfo(), plain);
    // Nothing of the gift from the question before may remain when an offer without one is asked
    // about.
    EXPECT_FALSE(Screen::showsPart(" X 2") || Screen::shows("另外赠送"));
    // PayMgr outlives the test, so the offer is taken out of it again.
    PayMgr::instance()->setPayInfo(nullptr);
}

TEST_F(PanelRechargeTest, TurnsThePagesOfAllVipLevels) {
    open(0, 0);
    Screen::press("VIP特权");
    engine::TestDriver::frames(2);
    auto* pages = Screen::foremost<PageScrollView>();
    ASSERT_TRUE(pages);
    EXPECT_EQ(pages->container()->children().count(), 12) << "a picture is missing";
    // What stands beside the pages are the arrows.
    const auto arrows = [&] {
        int count = 0;
        // Each visible neighbour adds one. The first and last of the 12 pages have one arrow, a
        // page between them has two.
        for (const engine::Node* each : pages->parent()->children())
            count += each != pages && each->isVisible();
        return count;
    };
    EXPECT_EQ(arrows(), 1);
    pages->setCurPage(5);
    EXPECT_EQ(arrows(), 2);
    pages->setCurPage(11);
    EXPECT_EQ(arrows(), 1);
}

TEST_F(PanelRechargeTest, OpensThePageOfThePlayersVipLevel) {
    // Level n opens page n - 1, as 3 opens 2, and level 0 shares the first page with level 1.
    for (const auto& [level, page] : {std::pair{0, 0}, {1, 0}, {3, 2}, {12, 11}}) {
        player->m_vipLevel = static_cast<int8_t>(level);
        VipView* view = VipView::create();
        scene->addChild(view);
        EXPECT_EQ(Screen::foremost<PageScrollView>()->getCurPage(), page) << level;
        view->removeFromParent();
    }
}
