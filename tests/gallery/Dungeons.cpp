/*
 * Sets up the gallery's pages for dungeons: the entrance, the list in the schedule, the progress
 * popup and the reward cards. Each page begins with enter(), directly or through openCards(), and
 * changes player or map before it opens its view. The views go up through Popups, which is why the
 * stage argument stays unused.
 */
#include "engine/util/QVTimeUtil.h"
#include "game/data/world/TAVDungeon.h"
#include "game/view/dungeon/DungeonEnterView.h"
#include "game/view/dungeon/PanelDungeonBase.h"
#include "game/view/dungeon/TAVDungeonLotteryPopupView.h"
#include "game/view/dungeon/TAVDungeonProgressPopupView.h"
#include "game/view/popup/Popups.h"
#include "game/world/mission/TAVMissionManager.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/DungeonProgress.h"
#include "tests/support/EnterMap.h"
#include "tests/support/Press.h"

namespace {

constexpr int64_t kForest = 1006, kTown = 1009;
constexpr int kCave = 1, kTower = 2, kMine = 5;

// Returns the same player it passed to enterMap(), so that a page can add to it afterwards.
engine::Ref<TAVPlayer> enter(int64_t map, int16_t level, int8_t vipLevel) {
    TAVMissionManager::instance()->init();
    const auto player = engine::adopt(new TAVPlayer);
    player->m_id = 1;
    player->m_level = level;
    player->m_vipLevel = vipLevel;
    player->m_energy = 37;
    // The present time, so next to none has passed since then when the page is drawn.
    player->m_energyBaseTime = QVTimeUtil::currentTimeMillis();
    enterMap(map, {10, 10}, player);
    return player;
}

TAVDungeonLotteryPopupView* openCards() {
    constexpr int8_t kSomeVip = 3;
    enter(kForest, 12, kSomeVip);
    TAVDungeonLotteryPopupView* cards = TAVDungeonLotteryPopupView::create();
    cards->setDungeonID(kCave);
    Popups::open(cards);
    // Three cards are selected, which is the number of rewards that turnCards() hands over.
    for (const int card : {4, 0, 2}) cards->setSelectIndex(card);
    return cards;
}

// Serves two pages, which differ only in the number beside it in kPages.
void turnCards(engine::Scene* /*stage*/) {
    openCards()->setLotteryReward({50581, 2, 50030, 1, 300002, 12});
}

const GalleryPages kPages = {
    {"dungeon-entrance",
     [](engine::Scene*) {
         // The reference from enter() lasts until the end of this statement, long enough for
         // addTo() to use the player.
         DungeonProgress{.id = kTower, .tries = 2}.addTo(*enter(kForest, 12, 0));
         Popups::open(DungeonEnterView::create());
         pressWhatSays("剧情");
     }},
    {"dungeon-entrance-sweep",
     [](engine::Scene*) {
         const engine::Ref<TAVPlayer> player = enter(kTown, 70, 10);
         // Added after entering the map but before the view is made, so the view can find it.
         player->m_sweepDungeonList.push_back(kMine);
         Popups::open(DungeonEnterView::create());
     }},
    {"dungeon-entrance-no-tries",
     [](engine::Scene*) {
         DungeonProgress{.id = kTower, .tries = 4, .bought = 1}.addTo(*enter(kForest, 70, 4));
         Popups::open(DungeonEnterView::create());
         pressWhatSays("剧情");
     }},
    {"dungeon-list-from-afar",
     [](engine::Scene*) {
         enter(kForest, 70, 10);
         TableRows<TAVDungeon> dungeons;
         CWorld::instance()->getScheduleDungeonList(dungeons);
         PanelDungeonBase* page = PanelDungeonBase::createView();
         page->initDungeonList(dungeons, PanelDungeonBase::Elsewhere);
         // The negated constant passes the opposite flag: this popup has no money bar.
         TAVBasePopupView* popup = Popups::showPopupView(PopupType::Large, "日程", Popups::kHasCloseButton,
                                                         !TAVBasePopupView::HAS_MONEY_BAR);
         popup->getContentLayer()->addChild(page);
         Popups::open(popup);
         pressWhatSays("闹脾气的钟楼");
     }},
    {"dungeon-progress",
     [](engine::Scene*) {
         enter(kTown, 20, 0);
         // Must follow enter(), because it writes to the map that has just been entered. The id is
         // the one the popup is created with.
         CWorld::instance()->getTAVMapInfo()->dungeon = {.id = kMine, .level = 2};
         Popups::open(TAVDungeonProgressPopupView::create(kMine));
     }},
    {"dungeon-cards", [](engine::Scene*) { openCards(); }},
    {"dungeon-cards-turning", turnCards, 0.42f},
    {"dungeon-cards-open", turnCards, 2},
};

}  // namespace
