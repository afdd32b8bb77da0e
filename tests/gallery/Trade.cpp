/*
 * Shows the trade window while buying, selling and putting things up, and two of its lists on
 * their own. The helpers buying(), selling() and putUp() do not draw; they return the function
 * that a page runs later, or that another page calls at once to go on from there. Each of them
 * passes through open(), which fills the bag, empties the trade manager and gives the window an
 * empty sell list, so that no page sees the goods of an earlier one.
 */
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/view/trade/PanelCellSmallItem.h"
#include "game/view/trade/PanelbuyPage.h"
#include "game/view/trade/TAVTradeView.h"
#include "game/world/trade/TradeMgr.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/EnterMap.h"
#include "tests/support/Press.h"
#include "tests/support/TradeGood.h"

namespace {

enum Items {
    kApple = 4001,
    kSword = 100020,
    kBow = 100031,
    kCoat = 100062,
    kRing = 100087,
    kBlueprint = 200022
};
enum Materials { kPlank = 300001, kCloth = 300003, kGem = 530011, kChest = 540001, kKey = 540011 };
// Plain enumerators, so that they convert to the int8_t that selling() takes and the goods store.
enum Status { OnSale = 1, Sold = 3 };

// The first numbers fall from 20 to 11, so no two goods share one.
TradeMgr::Goods someGoods() {
    return {tradeGood(20, kSword, 1, 480),    tradeGood(19, kApple, 50, 25),  tradeGood(18, kCoat, 1, 1280),
            tradeGood(17, kBlueprint, 1, 66), tradeGood(16, kCloth, 99, 120), tradeGood(15, kGem, 3, 90),
            tradeGood(14, kRing, 1, 960),     tradeGood(13, kChest, 2, 30),   tradeGood(12, kKey, 2, 45),
            tradeGood(11, kBow, 1, 300)};
}

void enterWithThings() {
    const auto player = engine::adopt(new TAVPlayer);
    player->m_id = 1;
    enterVillage(player, {});
    TAVBag* bag = TAVBag::instance();
    // Clearing comes before filling, as the bag is one shared instance and may still hold the
    // things of an earlier page.
    bag->clear();
    // The list needs a single type. kSword + 2 is already an int, while the bare enumerators would
    // be of two enum types, hence the int32_t around them.
    for (const int32_t item : {kSword + 2, int32_t{kApple}, int32_t{kPlank}, int32_t{kGem}, int32_t{kChest}})
        bag->addItem(CGameData::instance()->getItem(item), item == kSword + 2 ? 1 : 12);
}

TAVTradeView* open(engine::Scene* stage) {
    enterWithThings();
    TradeMgr::instance()->clear();
    TAVTradeView* window = TAVTradeView::createView();
    window->updateSellTable({});
    stage->addChild(window);
    // Two frames pass before a page presses something or hands over goods.
    engine::TestDriver::frames(2);
    return window;
}

/// Goods of others, with one of them selected.
auto buying(const char* good) {
    // Captures the pointer and not the text, which is fine for the literals passed below, since
    // they live as long as the program.
    return [good](engine::Scene* stage) {
        open(stage)->refreshBuyListView(someGoods());
        pressWhatSays(good);
    };
}

/// The own goods: the first one in this state.
auto selling(int8_t status, int32_t minutes) {
    return [=](engine::Scene* stage) {
        // The goods are made anew on each run, so changing them here touches no other page.
        TradeMgr::Goods goods = {tradeGood(3, kSword, 1, 480), tradeGood(2, kApple, 50, 25),
                                 tradeGood(1, kCloth, 20, 60)};
        goods[0]->m_status = status;
        goods[0]->m_remainingTime = minutes;
        // The third one is sold whatever the first one's state, and the second stays as
        // tradeGood() made it.
        goods[2]->m_status = Sold;
        TAVTradeView* window = open(stage);
        pressWhatSays("寄卖");
        // Replaces the empty list from open(), once the tab for selling is in front.
        window->updateSellTable(goods);
    };
}

/// The popups from the button that sells to one with this text, pressed one after the other.
auto putUp(const std::vector<const char*>& buttons) {
    // Capturing by value copies the whole vector. The lists in the table below are temporaries
    // that are gone long before a page is shown, so a reference would dangle.
    return [=](engine::Scene* stage) {
        open(stage);
        pressWhatSays("寄卖");
        for (const char* button : buttons) pressWhatSays(button);
    };
}

const GalleryPages kPages = {
    {"trade-buy", [](engine::Scene* stage) { open(stage)->refreshBuyListView(someGoods()); }},
    {"trade-buy-equipment", buying("溪石长剑")},
    {"trade-buy-apples", buying("烤苹果")},
    {"trade-search",
     [](engine::Scene* stage) {
         open(stage);
         pressWhatSays("搜索");
     }},
    {"trade-sell", selling(OnSale, 1234)},
    {"trade-sell-sold", selling(Sold, 60)},
    {"trade-sell-expired", selling(OnSale, -1)},
    {"trade-sell-nothing", putUp({})},
    {"trade-sell-take-back",
     [](engine::Scene* stage) {
         selling(OnSale, 1234)(stage);
         pressWhatSays("下架");
     }},
    {"trade-put-up-kind", putUp({"寄卖物品"})},
    {"trade-put-up-thing", putUp({"寄卖物品", "全部"})},
    {"trade-put-up-gem", putUp({"寄卖物品", "宝石"})},
    {"trade-put-up-price",
     [](engine::Scene* stage) {
         putUp({"寄卖物品", "宝石"})(stage);
         // The next text is also that of the tab which putUp() pressed first. The popups get 20
         // frames, a third of a second at 60 a second, before it is pressed again.
         engine::TestDriver::frames(20);
         pressWhatSays("寄卖");
     }},
    {"trade-icons",
     [](engine::Scene* stage) {
         enterWithThings();
         PanelbuyPage* page = PanelbuyPage::createView();
         page->setPosition(10, 200);
         page->setTradeGoodModelList(someGoods(), 0);
         stage->addChild(page);
     }},
    {"trade-small-rows",
     [](engine::Scene* stage) {
         enterWithThings();
         TAVBag::ItemList items;
         // Fills the list passed in, which then goes to a table placed straight on the stage
         // without the trade window.
         TAVBag::instance()->getItemListNoBindInBag(0, items);
         addListTo<PanelCellSmallItemTable>(*stage, {45, 200, 390, 400})->updateCellItemList(items);
     }},
};

}  // namespace
