/*
 * Dresses a player with items, gems, skills and buffs from the game tables and times reading the
 * totals of the attributes. A counter of SQL statements runs alongside, and its result is shown
 * next to the time. One reading takes place before the counting starts, so statements that are
 * needed only the first time don't show.
 */
#include "game/data/player/TAVPlayer.h"

#include "benchmarks/support/Compared.h"
#include "game/data/battle/TAVModelSkill.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVWorldBuff.h"
#include "tests/support/CountedStatements.h"
#include "tests/support/GameTables.h"

namespace {

/// Clothes and a weapon of one make, improved and with three gems each, twelve skills of which four are
/// passive, and four buffs.
engine::Ref<TAVPlayer> createPlayer() {
    const engine::Ref<TAVPlayer> player = engine::adopt(new TAVPlayer);
    TableRows<TAVItem> gems;
    TAVGameDB::instance()->queryItem("SELECT * FROM tbl_item WHERE type = 53", gems);
    // Both ends are included, which makes eleven items. Each id needs a row, as the type is read
    // from it without a check.
    for (int id = 100080; id <= 100090; ++id) {
        const TAVItem* row = CGameData::instance()->getItem(id);
        const engine::Ref<TAVPlayerItem> item =
            engine::adopt(new TAVPlayerItem(row, 1, TAVBag::getEquipSlot(row->type)));
        item->improveLevel = 5;
        // Takes the first three gem rows, so the query has to return at least three.
        for (int socket = 0; socket < 3; ++socket) item->setGem(socket, gems[socket]->itemID);
        player->getBag()->setItem(item);
    }
    for (const int id : {1, 2, 3, 4, 5, 11, 12, 14, 101, 104, 1201, 1204}) {
        const engine::Ref<TAVModelSkill> skill = engine::adopt(new TAVModelSkill);
        skill->m_skillID = id;
        skill->m_skillLevel = 5;
        player->addSkill(skill);
    }
    for (const int id : {150011, 150022, 150033, 150041}) {
        // The model is dereferenced at once, so each of these ids must exist in the buff table.
        player->addWorldBuff(engine::adopt(new TAVWorldBuff(*CGameData::instance()->getBuffModel(id))));
    }
    return player;
}

void readFigures(const TAVPlayer& player) {
    // Steps over every second id from HpMax on; HitRate itself is read if it lies an even distance
    // away.
    for (int id = TAVAttrID::HpMax; id <= TAVAttrID::HitRate; id += 2)
        benchmark::DoNotOptimize(player.get(id));
}

/// The ten totals that a page with the player's figures shows. Goal: no SQL.
void RefreshFiguresOfThePlayer(benchmark::State& state) {
    CountedStatements::watch();
    const GameTables tables;
    const engine::Ref<TAVPlayer> player = createPlayer();
    readFigures(*player);
    const int before = CountedStatements::count();
    for (auto _ : state) readFigures(*player);
    // The sum over all rounds, not an average, so even a single statement in a long run shows up.
    state.counters["SQL"] = CountedStatements::count() - before;
}

}  // namespace

BENCHMARK(RefreshFiguresOfThePlayer)->Apply(compared);
