/*
 * Tests a shop page that is fed with offers by hand. It has a row of offers, one of which is
 * selected, and a count typed by the player; the price shown is the product of both. The tests
 * follow how the selection, the count and the stock behave when lists, stocks or points are
 * refreshed, and what is refused when the player buys.
 */
#include "game/view/shop/PanelShopBase.h"

#include <gmock/gmock.h>

#include "game/view/shop/PanelCellShopItem.h"
#include "game/view/shop/PanelShopConfirm.h"
#include "tests/support/Screen.h"
#include "tests/support/VillageViews.h"

using engine::Ref;

namespace {

constexpr int32_t kKey = 540011, kMask = 100015, kOre = 300002, kLog = 300001, kChest = 540002;

Ref<TAVShopItem> offer(int32_t item, int32_t diamonds) {
    // The new object is adopted at once, so the returned reference owns it. An offer made with 0
    // diamonds gets its real price from the caller, in things or in points.
    Ref<TAVShopItem> made = engine::adopt(new TAVShopItem);
    made->m_type = 1;
    made->m_itemID = item;
    made->m_money1 = diamonds;
    return made;
}

/// A page with three offers, without a server.
class PanelShopBaseTest : public VillageViews {
protected:
    PanelShopBaseTest() {
        // One chest costs two ores and one log. The members declared below are already built when
        // this body runs.
        exchange->m_type = TAVShopItem::Exchange;
        exchange->m_consumeItemID1 = kOre;
        exchange->m_consumeItemCount1 = 2;
        exchange->m_consumeItemID2 = kLog;
        exchange->m_consumeItemCount2 = 1;
        scene->addChild(page);
        // The id goes before the list, because the page uses it to tell a new list of the same
        // shop from the first list of another.
        page->setShopID(1);
        page->setShopItemList({offer(kKey, 20), offer(kMask, 120), exchange});
    }

    void want(const std::string& count) {
        auto* box = shown<engine::EditBox>(page).front();
        box->setText(count);
        // The page learns the count from this callback, which is called by hand as no keyboard is
        // involved.
        page->editBoxEditingDidEnd(box);
        engine::TestDriver::frame();
    }
    // Gives 0 when nothing is selected, which is none of the ids above.
    int32_t selected() const { return page->getSelectedOffer() ? page->getSelectedOffer()->m_itemID : 0; }

    const Ref<TAVShopItem> exchange = offer(kChest, 0);
    const Ref<PanelShopBase> page = PanelShopBase::createView();
};

}  // namespace

TEST_F(PanelShopBaseTest, HasTheLayoutsThatTheCodeNeeds) {
    EXPECT_EQ(PanelShopBase::checkLayout(), std::vector<std::string>());
    EXPECT_EQ(PanelCellShopItem::checkLayout(), std::vector<std::string>());
    EXPECT_EQ(PanelShopConfirm::checkLayout(), std::vector<std::string>());
}

TEST_F(PanelShopBaseTest, TellsWhatAsManyCostAsThePlayerWants) {
    want("3");
    EXPECT_TRUE(Screen::shows("60"));
    want("999999999");
    // 999999999 times 20 is 19999999980, far beyond 32 bits, so the total has to be reckoned in a
    // wider type.
    EXPECT_TRUE(Screen::shows("19999999980"));
    Screen::press("银边箱子");
    EXPECT_TRUE(page->getExchange());
    want("4");
    // Four chests cost 4 times 2 ores and 4 times 1 log.
    EXPECT_TRUE(Screen::shows("消耗:溪谷矿石X8 圆木X4") && Screen::shows("无"));
    // Text that isn't a number is refused in the same way as a count of zero.
    want("four");
    Screen::press("购买");
    Screen::waitFor("购买数量必须大于0！");
    // The upper limit is checked on buying and not while typing: the far larger count above was
    // simply priced.
    want("100");
    Screen::press("购买");
    Screen::waitFor("超过可购买的上限！");
}

TEST_F(PanelShopBaseTest, KeepsWhatIsSelectedAsLongAsItIsThere) {
    Screen::press("稻草人面具");
    want("2");
    // The first argument is the stock, the second the thing. A new stock leaves both the selection
    // and the count alone, so the price stays at 2 times 120.
    page->refreshItemCount(7, kMask);
    EXPECT_EQ(selected(), kMask);
    EXPECT_TRUE(Screen::shows("剩余7件") && Screen::shows("240"));
    page->refreshItemCount(0, kMask);
    EXPECT_FALSE(Screen::showsPart("剩余"));

    // The selected row no longer exists, so the page falls back to the first one, and the count of
    // 2 becomes 1 again: the price is 20, not 40.
    page->setShopItemList({offer(kKey, 20)});
    EXPECT_EQ(selected(), kKey) << "the second row is gone";
    EXPECT_TRUE(Screen::shows("20")) << "one of them";
    // An empty list hides the whole page, and the next list with offers brings it back.
    page->setShopItemList({});
    EXPECT_FALSE(page->isVisible());

    page->setShopItemList({offer(kKey, 20), offer(kMask, 120)});
    EXPECT_TRUE(page->isVisible());
    Screen::press("稻草人面具");
    // The new id alone makes the next list start at its first row, although the mask, selected
    // until now, is in that list as well.
    page->setShopID(2);
    page->setShopItemList({offer(kKey, 20), offer(kMask, 120)});
    EXPECT_EQ(selected(), kKey) << "another shop begins with its first row";
    page->setShopItemList({offer(kKey, 20), offer(kMask, 120)});
    EXPECT_EQ(selected(), kKey) << "and goes on with it";
}

TEST_F(PanelShopBaseTest, TakesANewStockForEveryOfferOfTheThing) {
    // The mask is now offered twice, for diamonds and for ores, so its id alone doesn't tell which
    // row is meant.
    const Ref<TAVShopItem> forThings = offer(kMask, 0);
    forThings->m_type = TAVShopItem::Exchange;
    forThings->m_consumeItemID1 = kOre;
    forThings->m_consumeItemCount1 = 9;
    page->setShopItemList({offer(kMask, 120), forThings});
    page->setSelectIndex(1);
    page->refreshItemCount(7, kMask);
    EXPECT_EQ(page->getSelectedOffer(), forThings) << "it stays selected";
    EXPECT_TRUE(Screen::shows("剩余7件"));
    // The first row must have got the stock too, though it wasn't selected when the stock came.
    page->setSelectIndex(0);
    EXPECT_TRUE(Screen::shows("剩余7件") && Screen::shows("120"));
}

TEST_F(PanelShopBaseTest, TellsWhatIsPaidWithPoints) {
    const Ref<TAVShopItem> forPoints = offer(kKey, 0);
    forPoints->m_gpoints = 60;
    page->setShopItemList({forPoints});
    want("3");
    // Three keys at 60 points each make 180.
    EXPECT_TRUE(Screen::shows("积分 180（当前积分:0）"));
    EXPECT_FALSE(Screen::shows("无") || Screen::showsPart("声望"));
    player->m_gPoints = 20;
    page->refreshPlayerPoint();
    // The refresh shows the new points and sets the count back to one, hence 60 instead of 180.
    EXPECT_TRUE(Screen::shows("积分 60（当前积分:20）"));
}

TEST_F(PanelShopBaseTest, LetsClothesBeTriedOnUntilSomethingElseIsTouched) {
    engine::TestDriver::frame();
    EXPECT_FALSE(Screen::shows("试穿")) << "nobody wears a key";
    Screen::press("稻草人面具");
    Screen::press("试穿");
    engine::TestDriver::frame();
    EXPECT_TRUE(Screen::shows("穿上看看"));
    // This touches a corner away from the button, which is enough to end the trying on.
    engine::TestDriver::tap(10, 10);
    EXPECT_FALSE(Screen::shows("穿上看看"));
}
