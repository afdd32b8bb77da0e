/*
 * Shows the mall and a villager's shop with the offers of the real shop file, so no server is
 * needed. offersOf() turns the packed offers of one shop into the items the views expect. A page
 * enters the village with a player who has money, adds the view, gives it the offers and then
 * presses one by its name. Some pages go on to press a button for the selected offer.
 */
#include "tools/pack/Shops.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/shop/PanelShopBase.h"
#include "game/view/shop/TAVNPCShopView.h"
#include "game/view/shop/TAVShopView.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/EnterMap.h"
#include "tests/support/Press.h"

namespace {

/// What the servers would send.
std::vector<engine::Ref<TAVShopItem>> offersOf(int shop) {
    pack::References references;
    const std::map<int, pack::Shop> shops = pack::readShops("resources/shops.txt", references);
    std::vector<engine::Ref<TAVShopItem>> offers;
    // at() throws for a shop number that the file lacks, so a wrong number does not pass as an
    // empty shop.
    for (const pack::Shop::Offer& from : shops.at(shop).offers) {
        const auto offer = engine::adopt(new TAVShopItem);
        // The type has two outcomes here: 1 for a sale, and Exchange for whatever else the file
        // offers.
        offer->m_type = from.isSale() ? int8_t{1} : TAVShopItem::Exchange;
        offer->m_tag = static_cast<uint8_t>(from.badge);
        offer->m_itemID = from.item;
        offer->m_remainCount = from.daysStock;
        offer->m_money1 = from.diamonds;
        offer->m_money3 = from.silver;
        offer->m_gpoints = from.guildPoints;
        if (!from.things.empty()) {
            offer->m_consumeItemID1 = from.things.front().id;
            offer->m_consumeItemCount1 = static_cast<int16_t>(from.things.front().count);
        }
        // An item has room for two things to give in exchange. With one thing in the list the
        // second pair stays as constructed; with two, front() fills the first pair and back() the
        // second.
        if (from.things.size() > 1) {
            offer->m_consumeItemID2 = from.things.back().id;
            offer->m_consumeItemCount2 = static_cast<int16_t>(from.things.back().count);
        }
        offers.push_back(offer);
    }
    return offers;
}

void enter() {
    const auto player = engine::adopt(new TAVPlayer);
    player->m_id = 1;
    player->m_level = 20;
    player->m_money1 = 500;
    player->m_money3 = 9000;
    enterVillage(player, {});
}

/// One of the first three tabs, with an offer selected.
void openMall(engine::Scene* stage, int tab, const char* offer) {
    enter();
    TAVShopView* mall = TAVShopView::createView();
    stage->addChild(mall);
    mall->gotoTab(tab, true);
    // The tab decides which shop is read, so the tab shown and the offers in it belong together.
    mall->updateShopItemView(offersOf(TAVShopView::getShopID(tab)));
    pressWhatSays(offer);
}

const GalleryPages kPages = {
    {"shop-hot", [](engine::Scene* stage) { openMall(stage, 0, "极品资质丹"); }},
    {"shop-exchange", [](engine::Scene* stage) { openMall(stage, 1, "银边箱子"); }},
    {"shop-pets", [](engine::Scene* stage) { openMall(stage, 2, "小斑鹿的蛋"); }},
    {"shop-mask",
     [](engine::Scene* stage) {
         openMall(stage, 0, "橘猫面具");
         pressWhatSays("试穿");
     }},
    {"shop-saddle",
     [](engine::Scene* stage) {
         openMall(stage, 0, "云朵绵羊的鞍");
         pressWhatSays("试穿");
     }},
    {"shop-question",
     [](engine::Scene* stage) {
         openMall(stage, 0, "极品资质丹");
         pressWhatSays("购买");
     }},
    {"shop-question-exchange",
     [](engine::Scene* stage) {
         openMall(stage, 1, "银边箱子");
         engine::TestDriver::tap(346, 75);  // the tab says the same as the button
     }},
    {"shop-villager",
     [](engine::Scene* stage) {
         enter();
         TAVNPCShopView* shop = TAVNPCShopView::createView();
         stage->addChild(shop);
         // The view and the offers have to name the same shop, here 12.
         shop->setShopID(12);
         shop->updateShopItemView(offersOf(12));
         pressWhatSays("溪石长剑");
     }},
};

}  // namespace
