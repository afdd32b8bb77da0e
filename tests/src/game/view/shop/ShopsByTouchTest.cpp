/*
 * Buys things by touch in a running game, from a villager's shop and from the mall, and checks
 * both the bag and the money afterwards. A purchase goes from the typed count through the buy
 * button and a question to the server, so the tests wait for the things to arrive before they look
 * at what was paid. Further tests cover lists that arrive at the wrong moment and a mall that
 * opens directly on another page.
 */
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVShopItem.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/TAVNetwork.h"
#include "game/net/requests/ShopRequests.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/shop/TAVNPCShopScene.h"
#include "game/view/shop/TAVShopScene.h"
#include "services/Player.h"
#include "tests/support/InTheGame.h"

namespace {

constexpr int32_t kApple = 4001, kPill = 64740003, kDust = 300008, kRuby = 530011;

/// With the shops of the valley.
class ShopsByTouch : public InTheGame {
protected:
    static void openMall() {
        // The scene isn't opened here by hand; it comes with the answer to this request.
        ShopRequests::sendBrowseShop(1);
        waitForScene<TAVShopScene>("the mall");
    }
    static void want(const std::string& count) {
        engine::TestDriver::frame();
        Screen::foremost<engine::EditBox>()->setText(count);
    }
    /// The open tab says the same, and can't be pressed.
    static void pressButton(const std::string& title) {
        engine::TestDriver::frames(20);
        // A disabled button with the right title is passed over, so the search goes on to the one
        // that works. FAIL returns without a value, which is why the function has to be void.
        for (engine::Button* button : Screen::all<engine::Button>())
            if (button->title() == title && button->isEnabled()) return engine::TestDriver::tap(button);
        FAIL() << "nothing says " << title;
    }
    static void waitForThings(int32_t item, int count) {
        // The bag is asked again and again, because the things arrive only with the server's
        // answer.
        Screen::waitUntil([&] { return TAVBag::instance()->getItemCountFromBag(item) == count; },
                          "the things");
    }
};

}  // namespace

TEST_F(ShopsByTouch, SellApplesForSilver) {
    enter([](services::Player& player) { player.silver = 100; });
    const int before = TAVBag::instance()->getItemCountFromBag(kApple);
    TAVSceneManager::gotoNPCShop(11);
    Screen::waitFor("烤苹果");
    want("3");
    Screen::press("购买");
    Screen::waitFor("确认购买：烤苹果吗？");
    Screen::press("确定");
    waitForThings(kApple, before + 3);
    // 100 less 82 makes 18 silver, which is 6 for each of the three apples.
    EXPECT_EQ(player().m_money3, 82);
}

TEST_F(ShopsByTouch, SellWhatTheDialogShowedThoughTheListHasChangedMeanwhile) {
    enter([](services::Player& player) {
        player.diamonds = 500;
        // Eight pieces of dust pay for exactly two rubies at four each, so none may be left at the
        // end.
        player.items.push_back({.slot = 50, .id = kDust, .count = 8});
    });
    openMall();
    Screen::press("极品资质丹");
    want("2");
    Screen::press("购买");
    Screen::waitFor("确认购买：极品资质丹吗？");
    // The list is replaced by one blank offer while the question is open. The purchase must still
    // be for the two pills that the question named.
    runningScene<TAVShopScene>()->updateShopList({engine::adopt(new TAVShopItem)});
    Screen::press("确定");
    waitForThings(kPill, 2);
    // The pills cost 90 diamonds each: 500 less 180 is 320.
    EXPECT_EQ(player().m_money1, 320);

    pressButton("兑换");  // the tab
    Screen::waitFor("小小的红宝石");
    want("2");
    // The tab is open by now and thus disabled, so the same title finds the button that makes the
    // exchange.
    pressButton("兑换");
    Screen::waitFor("确认购买：小小的红宝石吗？");
    Screen::press("确定");
    waitForThings(kRuby, 2);
    waitForThings(kDust, 0);
}

TEST_F(ShopsByTouch, DontOpenTheMallWithThingsOfAVillager) {
    enter();
    ShopRequests::sendBrowseShop(11);
    Screen::waitUntil([] { return TAVNetwork::instance()->isIdle(); }, "the answer");
    // If the answer did open a scene, it would need some frames to appear; without them the next
    // check could pass too early.
    engine::TestDriver::frames(5);
    EXPECT_FALSE(runningScene<TAVShopScene>());
    openMall();
    Screen::waitFor("好运祷告卷");
    EXPECT_FALSE(Screen::shows("烤苹果"));
}

TEST_F(ShopsByTouch, AskForThePriceOfDiamondsOnceTheWindowIsThere) {
    constexpr int kRecharge = 3;
    constexpr bool kPressed = true;
    enter();
    // The page is chosen by the call, without a touch on its tab, and the price must turn up all
    // the same.
    TAVSceneManager::gotoShop({}, kRecharge, kPressed);
    Screen::waitFor("价格:6元");
}
