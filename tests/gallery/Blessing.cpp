/*
 * Sets up the gallery's pages for the blessing window and for the view of gifts after a prayer.
 * openWindow() builds a new player and a bag with a single charm each time, so that pages don't
 * depend on each other's bag; pray() lays the gifts over that window.
 */
#include "game/data/config/TAVGameCfg.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/tables/CGameData.h"
#include "game/view/blessing/PrayAniView.h"
#include "game/view/blessing/TAVBlessingView.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/EnterMap.h"
#include "tests/support/Press.h"

namespace {

// The two donation counts are stored on the player before the village is entered, and the window
// is made last, when player, bag and menu tips are ready.
void openWindow(engine::Scene* stage, int8_t vipLevel, int32_t donations, int32_t rewarded) {
    const auto player = engine::adopt(new TAVPlayer);
    player->m_level = 23;
    player->m_vipLevel = vipLevel;
    player->m_money1 = 1280;
    player->set(TAVAttrID::DonateCount, donations);
    player->set(TAVAttrID::GetRewardDonateCount, rewarded);
    enterVillage(player);
    TAVGameCfg::init();
    TAVBag::instance()->clear();
    TAVBag::instance()->addItem(CGameData::instance()->getItem(TAVGameCfg::ITEM_GOOD_LUCK_CHARM), 1);
    WorldMenuTipsMgr::instance()->checkMenuTips(WorldMenuTipsMgr::Blessing);
    stage->addChild(TAVBlessingView::createView());
}

void pray(engine::Scene* stage, size_t gifts) {
    openWindow(stage, 1, 0, 0);
    PrayAniView* view = PrayAniView::create();
    view->items = {{64850101, 1}, {50013, 5}, {50030, 10}, {64740003, 1}, {300005, 2},
                   {50598, 5},    {50002, 1}, {540001, 1}, {62111402, 1}, {50020, 2}};
    // Cuts the list from its end: 1 keeps only the first gift, 10 keeps them all. The number
    // should not go above ten, as resize() would then add blank entries.
    view->items.resize(gifts);
    stage->addChild(view);
}

const GalleryPages kPages = {
    {"blessing-donation", [](engine::Scene* stage) { openWindow(stage, 2, 1, 0); }},
    {"blessing-donation-vip5", [](engine::Scene* stage) { openWindow(stage, 5, 12, 5); }},
    {"blessing-donation-all", [](engine::Scene* stage) { openWindow(stage, 4, 60, 50); }},
    {"blessing-prayer",
     [](engine::Scene* stage) {
         openWindow(stage, 1, 0, 0);
         pressWhatSays("祷告");
     }},
    {"blessing-gift", [](engine::Scene* stage) { pray(stage, 1); }, 0.8f, 6},
    {"blessing-ten-gifts", [](engine::Scene* stage) { pray(stage, 10); }, 0.8f, 8},
};

}  // namespace
