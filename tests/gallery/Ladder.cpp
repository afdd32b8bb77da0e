/*
 * Shows the ladder window with its challenge, ranking, record and exchange pages, and the damage
 * list of the world boss. Entries are generated from their rank alone, so pictures stay the same
 * from run to run. openLadder() sets up the player and the window; the other ladder pages start
 * from it, press their way on if needed, and pass their data to the view.
 */
#include "game/data/battle/TAVBattleLog.h"
#include "game/data/battle/TAVLadder.h"
#include "game/data/battle/TAVWorldBossDamage.h"
#include "game/data/item/TAVShopItem.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/rank/TAVRankView.h"
#include "game/view/worldboss/TAVWorldBossView.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/EnterMap.h"
#include "tests/support/Press.h"

namespace {

using engine::Ref;

constexpr const char* kNames[] = {"橡果", "一片很轻的云", "小满", "阿澈", "灯笼", "晚钟"};

// Works for every type with these fields. Rank 9 gives the name at 9 % 6 = 3, level 51, job 2 and
// sex 1. Ranks must stay below 60 to keep the level positive; the highest used is 20.
template <class Entry>
Ref<Entry> entry(int16_t rank) {
    const auto entry = engine::adopt(new Entry);
    entry->rank = rank;
    entry->name = kNames[rank % std::size(kNames)];
    entry->level = static_cast<int8_t>(60 - rank);
    entry->job = 1 + rank % 4;
    entry->sex = rank % 2;
    return entry;
}

std::vector<Ref<TAVLadder>> ladder(int16_t first, int16_t last) {
    std::vector<Ref<TAVLadder>> entries;
    for (int16_t rank = first; rank <= last; ++rank) {
        entries.push_back(entry<TAVLadder>(rank));
        entries.back()->petList = {10001, 10002 + rank % 5, 0, 10011, 10012};
        // Cuts the five pets to between one and five: rank 9 keeps all of them, rank 10 only the
        // first.
        entries.back()->petList.resize(1 + rank % 5);
    }
    // The last entry gets a pet for its icon. This needs a list that isn't empty, so first must
    // not be above last.
    entries.back()->iconType = 1;
    entries.back()->iconPetId = 10002;
    return entries;
}

std::vector<Ref<TAVWorldBossDamage>> damages() {
    std::vector<Ref<TAVWorldBossDamage>> entries;
    for (int16_t rank = 1; rank <= 12; ++rank) {
        entries.push_back(entry<TAVWorldBossDamage>(rank));
        // Falls with the rank, so the list is already in order: 1234567 for the first, 102880 for
        // the twelfth.
        entries.back()->damage = 1234567 / rank;
    }
    return entries;
}

Ref<TAVBattleLog> battle(const char* actor, const char* target, int8_t result) {
    const auto battle = engine::adopt(new TAVBattleLog);
    battle->id = 1;
    battle->actorName = actor;
    battle->actorRank = 14;
    battle->targetName = target;
    battle->targetRank = 15;
    battle->result = result;
    battle->time = 1'798'200'000;
    return battle;
}

Ref<TAVShopItem> offer(int32_t item, int32_t fame) {
    const auto offer = engine::adopt(new TAVShopItem);
    offer->m_type = TAVShopItem::Exchange;
    offer->m_itemID = item;
    offer->m_fame = fame;
    return offer;
}

TAVRankView* openLadder(engine::Scene* stage) {
    const auto player = engine::adopt(new TAVPlayer);
    player->m_id = 1;
    player->m_name = "小麦";
    // Enough for only the cheapest of the offers on the exchange page, which cost 1200, 500 and
    // 40.
    player->m_fame = 340;
    enterVillage(player);
    TAVRankView* view = TAVRankView::createView();
    stage->addChild(view);
    view->refreshChallengeLadderView(ladder(9, 13), 3);
    return view;
}

void openBestOfLadder(engine::Scene* stage) {
    constexpr int kNextMonday = 1'798'400'000;
    TAVRankView* view = openLadder(stage);
    // The ranking page is opened before its list is passed in.
    pressWhatSays("排行榜");
    view->refreshRankListView(ladder(1, 20), 14, kNextMonday);
}

TAVWorldBossView* openWorldBoss(engine::Scene* stage) {
    TAVWorldBossView* view = TAVWorldBossView::createView();
    stage->addChild(view);
    view->refreshDamageRankListView(damages(), 45230);
    return view;
}

const GalleryPages kPages = {
    {"ladder-challenge", [](engine::Scene* stage) { openLadder(stage); }},
    {"ladder-best", openBestOfLadder},
    {"ladder-best-pets",
     [](engine::Scene* stage) {
         openBestOfLadder(stage);
         // Ranks 3, 9 and 15 of the twenty bear this name, with four, five and one pets.
         pressWhatSays("角色名:阿澈");
     }},
    {"ladder-records",
     [](engine::Scene* stage) {
         openLadder(stage)->refreshLadderBattleLogView({
             // The player appears as actor and as target, with each of the two results.
             battle("小麦", "橡果", 2),
             battle("一片很轻的云", "小麦", 2),
             battle("小麦", "灯笼", 1),
             battle("灯笼", "小麦", 1),
         });
     }},
    {"ladder-exchange",
     [](engine::Scene* stage) {
         TAVRankView* view = openLadder(stage);
         pressWhatSays("兑换");
         view->refreshLadderExchangeView({offer(100018, 1200), offer(100017, 500), offer(50202, 40)});
     }},
    {"world-boss", [](engine::Scene* stage) { openWorldBoss(stage); }},
};

}  // namespace
