/*
 * Fills lists of several kinds with records and checks their rows, what a tap chooses and what
 * stays selected. The fixture is itself the listener of each list that open() creates, and a
 * tapped menu entry ends up in its selected string. Other results are read through
 * getDataByIndex(), which gives a row's data and from there its record or its node on stage. Much
 * of this is about identity: after a refill with new records the selection must follow the thing,
 * not the row number.
 */
#include "game/view/list/ListLayer.h"

#include <gmock/gmock.h>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/data/social/TAVAroundInfo.h"
#include "game/data/social/TAVReqData.h"
#include "game/view/list/PanelCellItem.h"
#include "game/view/list/PanelCellItemHalf.h"
#include "game/view/list/PanelCellMenu.h"
#include "game/view/list/PanelCellNearbyPlayerList.h"
#include "game/view/list/PanelCellRequestList.h"
#include "game/view/list/PanelCellTeamMember.h"
#include "game/view/trade/PanelCellTradeGood.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "tests/support/GameTables.h"
#include "tests/support/ShownTexts.h"
#include "tests/support/TradeGood.h"
#include "tests/support/ViewTest.h"

using engine::Ref;
using engine::TestDriver;
using testing::ElementsAre;

namespace {

constexpr int kApple = 4001, kBow = 100011;

class ListLayerTest : public ViewTest, public engine::Object, public QVCellDataGroupListener {
protected:
    // The list of forgeable items belongs to a singleton and outlives the fixture, so it is
    // emptied for the next test.
    ~ListLayerTest() override { WorldMenuTipsMgr::instance()->forgeableItems.clear(); }

    template <class List, class... Arguments>
    List* open(Arguments... arguments) {
        // The tap positions in the menu test are reckoned from this size, 440 wide and 280 high.
        auto* list = createList<List>({0, 0, 440, 280}, this, arguments...);
        scene->addChild(list);
        return list;
    }

    void cellSelected(QVCellDataGroup*, QVBaseCellData* data) override {
        // The cast holds for rows of a menu list only, so a tap in another kind of list must not
        // end here.
        selected = dynamic_cast<PanelCellMenuData*>(data)->getMenu();
    }

    std::string selected;
    const GameTables tables;
};

Ref<TAVPlayerItem> playerItem(int id, int16_t count = 1) {
    // The id is set without looking it up here, so a special id such as TAKE_GEM_OUT can be used
    // like that of a real item.
    Ref<TAVPlayerItem> item = engine::adopt(new TAVPlayerItem);
    item->itemID = id;
    item->itemCount = count;
    return item;
}

}  // namespace

TEST_F(ListLayerTest, MenusShowTheirFirstEntriesAndTellWhichIsChosen) {
    auto* list = open<PanelCellMenuTable>();
    list->updateMenuList({"一", "二", "三", "四", "五"});
    TestDriver::frame();
    // Heights count from the bottom: 280 - 105 = 175 lies one and a half rows of 70 below the top
    // edge, in the middle of the second row.
    TestDriver::tap(200, 280 - 70 * 1.5f);
    EXPECT_EQ(selected, "二");
    // The second list takes the same place, so the first has to leave before the next tap.
    list->removeFromParent();

    constexpr int kColumns = 2;
    auto* grid = open<PanelCellMenuTable>(kColumns);
    grid->updateMenuList({"一", "二", "三", "四", "五"});
    grid->reloadData();
    TestDriver::frame();
    // With two columns the second line holds the third and fourth entries, and x = 330 lies in the
    // right half of 440, so the tap means the fourth.
    TestDriver::tap(330, 280 - 70 * 1.5f);
    EXPECT_EQ(selected, "四") << "two columns, from the top although they don't fill the list";
}

TEST_F(ListLayerTest, AMissingRecordEndsTheListOrIsLeftOutOrAnEmptySlot) {
    TAVAroundInfo* player = engine::autoreleased(new TAVAroundInfo);
    auto* players = open<PanelCellNearbyPlayerListTable>();
    players->updateModelList({player, player, player});
    // For players a null ends the list: the one behind it isn't shown either, so index 1 has no
    // data.
    players->updateModelList({player, nullptr, player});
    EXPECT_TRUE(players->getDataByIndex(0)->getCellNode()) << "what shows is what a tap chooses";
    EXPECT_EQ(players->getDataByIndex(1), nullptr);

    TAVReqData* request = engine::autoreleased(new TAVReqData);
    auto* requests = open<PanelCellRequestListTable>();
    // For requests a null is skipped and the next one moves up: three entries give rows 0 and 1,
    // and nothing at 2.
    requests->updateReqList({request, nullptr, request});
    EXPECT_NE(requests->getDataByIndex(1), nullptr);
    EXPECT_EQ(requests->getDataByIndex(2), nullptr);

    const Ref<TAVMember> member = engine::adopt(new TAVMember);
    auto* slots = open<ListLayer<PanelCellTeamMemberData>>();
    // With IsARow a null keeps its place as an empty slot, so the last member stays at index 2.
    slots->showRecords(std::vector<Ref<TAVMember>>{member, nullptr, member}, NullRecord::IsARow);
    EXPECT_EQ(slots->getDataByIndex(1)->getMember(), nullptr);
    EXPECT_EQ(slots->getDataByIndex(2)->getMember(), member);
}

TEST_F(ListLayerTest, TheSelectedRowIsLitWheneverItIsOnStage) {
    constexpr bool kForGood = true;
    const std::vector<Ref<TAVTradeGood>> goods = {tradeGood(1, kApple, 1, 100), tradeGood(2, kBow, 1, 100)};
    // The Ref keeps the list alive while it is off the stage further down.
    const Ref<PanelCellTradeGoodTable> list = open<PanelCellTradeGoodTable>();
    const auto lit = [&] {
        TestDriver::frame();
        std::vector<bool> rows;
        for (int i = 0; i < 2; ++i) rows.push_back(list->getDataByIndex(i)->getCellNode()->isHighlighted());
        return rows;
    };
    list->updateSellTradeGoodList(goods, TradeType::Browsed);
    EXPECT_EQ(list->select(1)->getTradeGood(), goods[1]);
    EXPECT_THAT(lit(), ElementsAre(false, true));
    EXPECT_EQ(list->select(0)->getTradeGood(), goods[0]);
    EXPECT_THAT(lit(), ElementsAre(true, false));

    list->removeFromParent(!kForGood);  // another tab's page shows
    // Refilled while it has no parent: the selection must survive this and light the row once the
    // list is back.
    list->updateSellTradeGoodList(goods, TradeType::Browsed);
    scene->addChild(list);
    EXPECT_THAT(lit(), ElementsAre(true, false));
    // This must not change what isHighlighted() tells of either row.
    list->lightEveryOtherRow();
    EXPECT_THAT(lit(), ElementsAre(true, false));
    list->selectNothing();
    EXPECT_THAT(lit(), ElementsAre(false, false));
}

TEST_F(ListLayerTest, WhatIsSelectedIsAThingAndNotARow) {
    constexpr int32_t kFirst = 1, kSecond = 2, kThird = 3;
    auto* list = open<PanelCellTradeGoodTable>();
    const auto fill = [list](const std::vector<int32_t>& ids) {  // with records of their own
        std::vector<Ref<TAVTradeGood>> goods;
        // No refill reuses an object, so the selection can be found again only by the record's id.
        for (const int32_t id : ids) goods.push_back(tradeGood(id, kApple, 1, 100));
        list->updateSellTradeGoodList(goods, TradeType::Browsed);
    };
    const auto selected = [list] {
        const PanelCellTradeGoodData* row = list->getSelectedData();
        return row ? row->getTradeGood()->m_id : 0;
    };
    fill({kFirst, kSecond, kThird});
    EXPECT_EQ(selected(), 0);
    list->select(1);
    // The second thing moves from row 1 to row 2. A selection kept by row number would now give
    // the first thing.
    fill({kThird, kFirst, kSecond});
    EXPECT_EQ(selected(), kSecond);
    EXPECT_EQ(list->selectSomething(), list->getDataByIndex(2)) << "something is";

    fill({kThird, kFirst});
    EXPECT_EQ(selected(), 0) << "it has gone";
    // The refill without it has dropped the selection, so its return in row 0 doesn't bring that
    // back. Only selectSomething() then takes the first row, while above it left an existing
    // selection alone.
    fill({kSecond, kFirst});
    EXPECT_EQ(selected(), 0) << "and is forgotten";
    list->selectSomething();
    EXPECT_EQ(selected(), kSecond) << "the first one";
}

TEST_F(ListLayerTest, TwoWaysToMakeOneThingAreToldApart) {
    auto* list = open<PanelCellItemHalfTable>();
    const auto fill = [list] {
        std::vector<Ref<TAVPlayerItem>> products = {playerItem(kBow), playerItem(kBow)};
        // Both products have the same item id and differ only in their formula, 1 and 2. If the
        // item id alone decided, the refill would select row 0 and formula 1.
        for (int32_t formula = 0; formula < 2; ++formula) products[formula]->formulaID = formula + 1;
        list->updateCellItemHalfList({products.begin(), products.end()}, false);
    };
    fill();
    list->select(1);
    fill();
    EXPECT_EQ(list->getSelectedData()->getPlayerItem()->formulaID, 2);
}

TEST_F(ListLayerTest, RequestsSayWhatIsAsked) {
    const auto textOf = [](int8_t type) {
        TAVReqData request;
        request.m_actorName = "小枫";
        request.m_guildName = "风铃会";
        request.m_type = type;
        PanelCellRequestList* row = PanelCellRequestList::createView();
        row->setData(&request);
        return shownTexts(row).front();
    };
    EXPECT_EQ(textOf(1), "小枫切磋 ");
    EXPECT_EQ(textOf(2), "小枫邀请入队 ");
    EXPECT_EQ(textOf(3), "小枫申请入队 ");
    EXPECT_EQ(textOf(4), "小枫邀请入公会(风铃会)");
    // A type without a phrase of its own leaves just the name.
    EXPECT_EQ(textOf(7), "小枫");
}

TEST_F(ListLayerTest, BagItemsTellWhatTheyAreAndOneTakesAGemOut) {
    const Ref<TAVPlayerItem> apple = playerItem(kApple, 3), bow = playerItem(kBow),
                             takeOut = playerItem(PanelCellItem::TAKE_GEM_OUT);
    auto* list = open<PanelCellPlayerItemTable>();
    list->updatePlayerItemList({apple, bow, takeOut});
    const auto textsOf = [list](int row) { return shownTexts(list->getDataByIndex(row)->getCellNode()); };
    EXPECT_THAT(textsOf(0), ElementsAre("烤苹果", "刚从炉子里拿出来，小心烫。恢复100点生命。", "3"));
    EXPECT_THAT(textsOf(1), ElementsAre("枫叶猎弓", "武器", "1"));
    // This row shows a single text, with neither description nor count.
    EXPECT_THAT(textsOf(2), ElementsAre("卸下宝石"));
}

TEST_F(ListLayerTest, ItemsInTwoColumnsCountAndMarkWhatCanBeForged) {
    constexpr bool kTips = true;
    const Ref<TAVPlayerItem> bow = playerItem(kBow), apples = playerItem(kApple, 3);
    // Another object with the bow's id, so the check can't go by the pointer.
    WorldMenuTipsMgr::instance()->forgeableItems = {playerItem(kBow)};
    EXPECT_TRUE(PanelCellItemHalf::isShowTips(bow));
    EXPECT_FALSE(PanelCellItemHalf::isShowTips(apples));

    auto* list = open<PanelCellItemHalfTable>();
    list->updateCellItemHalfList({bow, apples}, kTips);
    const auto textsOf = [list](int row) { return shownTexts(list->getDataByIndex(row)->getCellNode()); };
    // A single bow shows no count here, unlike in the bag list above; the apples begin with
    // theirs.
    EXPECT_THAT(textsOf(0), ElementsAre("枫叶猎弓", "武器"));
    EXPECT_THAT(textsOf(1), ElementsAre("3", "烤苹果", "消耗品"));
}
