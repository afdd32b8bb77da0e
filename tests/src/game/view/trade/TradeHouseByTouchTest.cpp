/*
 * Drives the trade house through its screen: the tests press titles, type into boxes, and compare
 * the texts shown with the bag and the diamonds. Each test begins with enterWith() or
 * enterToSell(), which prepare the player and wait for the scene; putUp() and confirm() then lead
 * through the two panels of a sale. The servers answer in their own time, so a step waits for a
 * text or an idle network before the next one relies on it. States that are hard to reach by touch
 * are put straight into TradeMgr, which the scene reads its goods from.
 */
#include <gmock/gmock.h>

#include "game/answers/response/TAVResponseTradeHouse.h"
#include "game/data/item/TAVBag.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/TAVNetwork.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/trade/ItemTypeView.h"
#include "game/view/trade/PanelSellItemBase.h"
#include "game/view/trade/PanelSellItemPopup.h"
#include "game/view/trade/PanelTradeItemInfo.h"
#include "game/view/trade/TAVTradeScene.h"
#include "game/world/trade/TradeMgr.h"
#include "platform/engine/control/EditBox.h"
#include "services/Player.h"
#include "services/Reply.h"
#include "tests/services/Visitor.h"
#include "tests/support/InTheGame.h"
#include "tests/support/TradeGood.h"

using engine::TestDriver;

namespace {

constexpr int32_t kApple = 4001, kTimber = 300001, kFirstSlot = 20;

/// The trade house, entered from the map, against the servers.
class TradeHouseByTouch : public InTheGame {
protected:
    /// With these in the bag, one after the other, and 1000 diamonds.
    static void enterWith(std::vector<services::Item> items) {
        enter([&](services::Player& player) {
            player.nextMission = 655;
            player.diamonds = 1000;
            // Whatever lies from slot 20 on makes room first, so that no slot is taken twice.
            // Items in lower slots stay.
            std::erase_if(player.items, [](const services::Item& item) { return item.slot >= kFirstSlot; });
            for (size_t i = 0; i < items.size(); i++) {
                // Two items land in slots 20 and 21, so the order of the argument is the order in
                // the bag.
                items[i].slot = kFirstSlot + static_cast<int32_t>(i);
                player.items.push_back(items[i]);
            }
        });
        // The manager is a singleton and would bring along the goods of the test before, so it is
        // emptied before the scene opens.
        TradeMgr::instance()->clear();
        TAVSceneManager::gotoTrade();
        waitForScene<TAVTradeScene>("the trade house");
    }
    static void enterToSell(const std::vector<services::Item>& items) {
        enterWith(items);
        Screen::press("寄卖");
        Screen::waitFor("0/20");
        // The count alone doesn't prove that the reply has come, as an empty list reads 0/20 as
        // well.
        Screen::waitUntil([] { return TAVNetwork::instance()->isIdle(); }, "the list of the own goods");
        TestDriver::frame();  // it takes the place of what a test puts there before
    }

    /// Tabs have the same titles.
    template <class Panel>
    static void pressIn(const std::string& title) {
        // The panel is looked up only after these waits, so that the tap goes to the one that is
        // in front by then.
        TestDriver::frames(20);
        waitForServers();
        auto* panel = Screen::foremost<Panel>();
        // A failed assertion leaves only this helper; the test that called it goes on.
        ASSERT_TRUE(panel) << Screen::texts();
        // Only the buttons inside the panel are compared, and the first with exactly this title is
        // tapped and ends the search. The failure below is reached when none has it.
        for (engine::Button* button : shown<engine::Button>(panel))
            if (button->title() == title) return TestDriver::tap(button);
        FAIL() << "there is no " << title << " in:\n" << Screen::texts();
    }
    static void pullBeyondTheEnd() {
        waitForServers();
        TestDriver::touchDown(240, 350);
        // The finger goes from 350 to 630 in 15 moves of 20 units, with a frame after each, so
        // that the list sees a drag and not a jump.
        for (float y = 350; y <= 630; y += 20) {
            TestDriver::touchMove(240, y);
            TestDriver::frame();
        }
        TestDriver::touchUp(240, 630);
        TestDriver::frames(20);
    }
    static void pullToTheEnd() {
        // Each pull may bring another page, so it is repeated until the text of the end appears.
        // Twenty pulls are the limit, which keeps a list that never ends from hanging the test;
        // the check below then fails.
        for (int pages = 0; pages < 20 && !Screen::shows("已经到底了!"); pages++) pullBeyondTheEnd();
        EXPECT_TRUE(Screen::shows("已经到底了!"));
    }
    static void search(const std::string& name, const std::vector<const char*>& choices) {
        // The same title is pressed twice: first it opens the form, and after the name and the
        // choices it starts the search.
        Screen::press("搜索");
        TestDriver::frames(20);
        TestDriver::typeInto(Screen::foremost<engine::EditBox>(), name);
        for (const char* choice : choices) Screen::press(choice);
        Screen::press("搜索");
    }
    /// Five of what is in the first slot, unless the boxes say something else.
    static void putUp(const char* count = "5", const char* price = "100") {
        Screen::press("寄卖物品");
        Screen::press("全部");
        // The tab that enterToSell() presses is called 寄卖 too, so the button is looked for in the
        // panel only.
        pressIn<PanelSellItemBase>("寄卖");
        confirm(count, price);
    }
    static void confirm(const char* count, const char* price) {
        TestDriver::frames(20);
        const auto boxes = shown<engine::EditBox>(Screen::foremost<PanelSellItemPopup>());
        ASSERT_EQ(boxes.size(), 2u);
        // The boxes may hold numbers already, from the panel itself or from a refused try, and
        // typing would add to them. The first box is the count, the second the price.
        for (engine::EditBox* box : boxes) box->setText("");
        TestDriver::typeInto(boxes[0], count);
        TestDriver::typeInto(boxes[1], price);
        Screen::press("确定");
    }
    static int inBag(int32_t item) { return TAVBag::instance()->getItemCountFromBag(item); }
    static const TradeMgr::Goods& own() { return TradeMgr::instance()->getSellTradeList(); }
};

}  // namespace

TEST_F(TradeHouseByTouch, LeadsThroughAllGoodsToTheOneThatIsLookedFor) {
    enterWith({});
    Screen::waitFor("烤苹果");
    EXPECT_TRUE(Screen::shows("点一下商品，看看它是什么。"));
    pullToTheEnd();
    // The sword appears only once the last page is there, so its absence after the search below
    // shows that the results have replaced the list.
    EXPECT_TRUE(Screen::shows("余烬长剑")) << Screen::texts();
    Screen::picture("tradeEnd");

    search("木", {"材料"});
    Screen::waitFor("圆木");
    EXPECT_FALSE(Screen::shows("余烬长剑"));
    Screen::press("圆木");
    Screen::picture("tradeFound");
    pressIn<PanelTradeItemInfo>("购买");
    Screen::waitFor("已成功购买该商品!");
    EXPECT_EQ(inBag(kTimber), 50);
    // The 50 pieces of timber cost 40 of the 1000 diamonds.
    EXPECT_EQ(player().getMoney1(), 960);
    // The panel still shows the good that has just been bought, so the second purchase must be
    // refused.
    pressIn<PanelTradeItemInfo>("购买");
    Screen::waitFor("这件商品已经不在了。");

    // With an empty name the choices alone decide, and nothing fits both of them.
    search("", {"21-40级", "红色"});
    Screen::waitFor("没有任何寄售商品!");
    EXPECT_FALSE(Screen::shows("圆木"));
    Screen::press("显示全部");
    Screen::waitFor("烤苹果");
}

TEST_F(TradeHouseByTouch, BringsInWhatOthersPay) {
    enterToSell({{.id = kApple, .count = 8}});
    // The buyer owns exactly the 100 diamonds that putUp() asks for by default.
    servers().settle("栗子", [](services::Player& other) { other.diamonds = 100; });
    Visitor buyer(servers(), "栗子");

    putUp();
    Screen::waitFor("1/20");
    // A tenth of the price is kept as tax: 100 becomes 90 here, and the seller ends with 1000 + 90
    // = 1090.
    EXPECT_TRUE(Screen::shows("90")) << "the price without the tax";
    EXPECT_EQ(inBag(kApple), 3);
    Screen::picture("tradeOwn");
    // The good put up above is the only one in the list, so the front one has the id to buy.
    buyer.ask("44:10:" + std::to_string(own().front()->m_id));
    Screen::waitFor("已售");
    pressIn<PanelTradeItemInfo>("收取钻石");
    Screen::waitFor("交易成功，获得90钻石!");
    // Collecting the diamonds also frees the place that the sold good has taken.
    Screen::waitFor("0/20");
    EXPECT_EQ(player().getMoney1(), 1090);
}

/// Somebody buys meanwhile, and the list is filled anew.
TEST_F(TradeHouseByTouch, TakesBackWhatTheQuestionIsAbout) {
    enterToSell({{.id = kApple, .count = 5}, {.id = kTimber, .count = 5}});
    putUp();
    Screen::waitFor("1/20");
    // The first sale has emptied the slot of the apples, so the same steps now put up the five
    // pieces of timber.
    putUp();
    Screen::waitFor("2/20");
    Screen::press("烤苹果");
    pressIn<PanelTradeItemInfo>("下架");
    // The list is rebuilt between the question and its answer. The answer must still concern the
    // apples, so five of them come back while the timber stays on sale.
    runningScene<TAVTradeScene>()->updateSellList();
    Screen::press("确定");
    Screen::waitFor("下架商品已经放进你的背包");
    EXPECT_EQ(inBag(kApple), 5);
    EXPECT_EQ(inBag(kTimber), 0);
    Screen::waitFor("1/20");
}

TEST_F(TradeHouseByTouch, AsksForNumbersThatFit) {
    enterToSell({{.id = kApple, .count = 99}, {.id = kApple, .count = 99}});
    // The two stacks hold 198 apples, so 128 fails because of the limit for one sale and not for
    // want of apples. The 127 accepted below is the most that passes, and it is more than one
    // stack has.
    putUp("128", "100");
    Screen::waitFor("请输入正确的数量！");
    // A refused number leaves the popup open, which is why confirm() can be called again without
    // putUp().
    confirm("0", "100");
    EXPECT_TRUE(Screen::foremost<PanelSellItemPopup>());
    confirm("127", "9");
    Screen::waitFor("价格不得低于10钻！");
    confirm("127", "150");
    Screen::waitFor("1/20");
    // 150 less a tenth is 135.
    EXPECT_TRUE(Screen::shows("135"));

    Screen::press("寄卖物品");
    // The bag has nothing of this kind, so a message takes the place of the panels.
    Screen::press("宝石");
    Screen::waitFor("没有相关物品");
    EXPECT_FALSE(Screen::foremost<PanelSellItemBase>() || Screen::foremost<ItemTypeView>());
}

TEST_F(TradeHouseByTouch, HasRoomForTwentyGoods) {
    enterToSell({{.id = kApple, .count = 99}});
    Screen::waitUntil([] { return TAVNetwork::instance()->isIdle(); }, "the goods that the servers know of");
    engine::TestDriver::frame();
    // The goods go straight into the client's list, which saves twenty sales. The limit is then
    // checked before a panel opens.
    for (int32_t id = 1; id <= 20; id++)
        TradeMgr::instance()->addSellTradeGood(tradeGood(id, kApple, 1, 100));
    Screen::press("寄卖物品");
    Screen::waitFor("已达到最大寄卖数量！");
}

TEST_F(TradeHouseByTouch, OffersWhatTheStateOfAGoodAllows) {
    enterToSell({});
    // A null button means that neither of the two titles is shown, a null time that no text speaks
    // of expiry. 125 minutes read as 2 hours and 5 minutes, and -1 as expired, though such a good
    // can still be taken back.
    const struct {
        int8_t status;
        int32_t minutes;
        const char* button;
        const char* time;
    } kStates[] = {{1, 125, "下架", "2小时5分钟后过期"},
                   {1, -1, "下架", "已过期"},
                   {2, 5, nullptr, nullptr},
                   {3, 5, "收取钻石", nullptr},
                   {4, 5, "下架", nullptr}};
    for (const auto& [status, minutes, button, time] : kStates) {
        const auto good = tradeGood(1, kApple, 1, 100);
        good->m_status = status;
        good->m_remainingTime = minutes;
        TradeMgr::instance()->setSellTradeList({good});
        // Changing the list in the manager doesn't redraw it, so the scene is told to.
        runningScene<TAVTradeScene>()->updateSellList();
        TestDriver::frame();
        // Both titles are checked in every state, so a button too many fails as well as a missing
        // one.
        for (const char* each : {"下架", "收取钻石"})
            EXPECT_EQ(Screen::shows(each), button && std::string(button) == each) << int{status};
        EXPECT_EQ(Screen::showsPart("过期"), time != nullptr) << int{status};
        EXPECT_TRUE(!time || Screen::shows(time)) << Screen::texts();
    }
}

TEST_F(TradeHouseByTouch, AsksAgainForAPageThatWasRefused) {
    constexpr int kTradeHouse = 42;
    enterWith({});
    Screen::waitFor("烤苹果");
    services::Reply refusal;
    refusal.fail(kTradeHouse, "请稍后再试。");
    // The refusal has to be ordered before the pull that asks for the next page.
    servers().order(services::Trouble::replaced(PlainClient::withLength(refusal.bytes(1))), "d=44:");
    pullBeyondTheEnd();
    Screen::waitFor("请稍后再试。");
    // The end can be reached only if the refused page is asked for again and the list hasn't
    // stopped at the refusal.
    pullToTheEnd();
}

/// The next page would take its place.
TEST_F(TradeHouseByTouch, ForgetsASearchThatWasRefused) {
    enterWith({});
    // The flag is set by hand, as if a search were under way, and the refusal is executed without
    // any server.
    TradeMgr::instance()->setNewSearch(true);
    TAVResponseTradeHouse refusal;
    refusal.rc = -1;
    refusal.rcText = "请稍后再试。";
    refusal.execute();
    EXPECT_FALSE(TradeMgr::instance()->isNewSearch());
}
