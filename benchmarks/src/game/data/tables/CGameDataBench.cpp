/*
 * Times the table lookups behind a page of figures, once through the cache of CGameData and once
 * by asking TAVGameDB each time. Cached and Asked offer the same two methods, and the templates
 * run the same sequence of reads over either. The number of SQL statements per page is reported
 * beside the time.
 */
#include "game/data/tables/CGameData.h"

#include "benchmarks/support/Compared.h"
#include "game/data/battle/TAVBuffModel.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVItemSet.h"
#include "tests/support/CountedStatements.h"
#include "tests/support/GameTables.h"

namespace {

constexpr int kPowers = 12;  // each figure of the page sums the bonuses of everything
constexpr int kSets[] = {1, 2, 3};
constexpr int kPassiveSkills[] = {4, 14, 104, 1204, 99999};  // the last has no row

/// What a page with the player's figures reads of the tables.
template <class Source>
void readStatsPage(Source* source) {
    // One page makes 12 x 3 = 36 set reads of two lookups each and 12 x 5 = 60 skill reads, plus a
    // buff lookup for each skill found.
    for (int power = 1; power <= kPowers; ++power) {
        for (const int set : kSets) source->readSet(set);
        for (const int skill : kPassiveSkills) source->readSkill(skill);
    }
}

struct Cached {
    void readSet(int set) {
        TableRows<TAVItem> members;
        CGameData::instance()->getItemListByItemSet(members, set);
        TableRows<TAVItemSet> bonuses;
        CGameData::instance()->getItemSetListByItemSet(bonuses, set);
    }
    void readSkill(int skill) {
        // Id 99999 ends here, without a buff lookup. To reach the goal of no SQL, the cache has to
        // remember that a row is missing, too.
        if (const TAVSkill* row = CGameData::instance()->getSkill(skill, 1)) {
            benchmark::DoNotOptimize(CGameData::instance()->getBuffModel(row->buff1)->powerValue);
        }
    }
};

struct Asked {
    void readSet(int set) {
        TableRows<TAVItem> members;
        TAVGameDB::instance()->getItemListByItemSet(set, members);
        TableRows<TAVItemSet> bonuses;
        TAVGameDB::instance()->getItemSetList(bonuses, set);
    }
    void readSkill(int skill) {
        // The Ref keeps the row alive while buff1 is read from it.
        if (const engine::Ref<TAVSkill> row = TAVGameDB::instance()->getSkill(skill, 1)) {
            benchmark::DoNotOptimize(TAVGameDB::instance()->getBuffModel(row->buff1)->powerValue);
        }
    }
};

template <class Source>
void refreshStatsPage(benchmark::State& state) {
    CountedStatements::watch();
    const GameTables tables;
    Source source;
    // Warms the cache before the count is taken; what this first page asks is left out of the
    // result.
    readStatsPage(&source);
    const int before = CountedStatements::count();
    for (auto _ : state) readStatsPage(&source);
    state.counters["SQL"] =
        benchmark::Counter(CountedStatements::count() - before, benchmark::Counter::kAvgIterations);
}

/// Goal: no SQL.
void StatsPageTables(benchmark::State& state) {
    refreshStatsPage<Cached>(state);
}
void StatsPageTablesWithoutCache(benchmark::State& state) {
    refreshStatsPage<Asked>(state);
}

}  // namespace

BENCHMARK(StatsPageTables)->Apply(compared);
BENCHMARK(StatsPageTablesWithoutCache)->Apply(compared);
