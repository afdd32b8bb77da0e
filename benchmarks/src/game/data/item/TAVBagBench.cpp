/*
 * Fills a bag with improved, gem-studded equipment from the item tables and times how long the bag
 * takes to total one power, against adding up the same rows directly. Both benchmarks get their
 * bag from fullyEquipped() before the timed loop, and one round is 1,000 totals, so the times
 * shown are for a thousand reads.
 */
#include "game/data/item/TAVBag.h"

#include <vector>

#include "benchmarks/support/Compared.h"
#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVItemImprove.h"
#include "game/data/tables/CGameData.h"
#include "tests/support/GameTables.h"

namespace {

constexpr int kReads = 1000;
constexpr int kGemsEach = 3;
constexpr int kImproveLevel = 5;

/// Something in every place, improved and with gems.
const TAVBag& fullyEquipped() {
    // The bag outlives the call, so a reference to it can be returned; the queries below run at
    // each call.
    static TAVBag bag;
    const GameTables tables;
    TableRows<TAVItem> items;
    TAVGameDB::instance()->queryItem("SELECT * FROM tbl_item WHERE type BETWEEN 1 AND 15 OR type = 58",
                                     items);
    TableRows<TAVItem> gems;
    TAVGameDB::instance()->queryItem("SELECT * FROM tbl_item WHERE type = 53", gems);
    for (const auto& row : items) {
        const engine::Ref<TAVPlayerItem> item =
            engine::adopt(new TAVPlayerItem(row, 1, TAVBag::getEquipSlot(row->type)));
        item->improveLevel = kImproveLevel;
        // With fewer than three kinds of gem they repeat: two rows give sockets 0, 1 and 2 the
        // gems 0, 1 and 0. There must be at least one row, as the remainder by zero is undefined.
        for (int socket = 0; socket < kGemsEach; ++socket)
            item->setGem(socket, gems[socket % gems.size()]->itemID);
        bag.setItem(item);
    }
    for (int power = 1; power <= 20; ++power) bag.getEquipPowerValue(power);  // the tables are read now
    return bag;
}

/// What equipment adds to one figure of the player. Every attribute that a fight or a page asks for
/// reads it.
void EquipmentBonus(benchmark::State& state) {
    const TAVBag& bag = fullyEquipped();
    for (auto _ : state) {
        for (int read = 0; read < kReads; ++read) benchmark::DoNotOptimize(bag.getEquipPowerValue(1));
    }
}

/// The same sum when every row is at hand, and without sets.
void EquipmentBonusOfRowsAtHand(benchmark::State& state) {
    const TAVBag& bag = fullyEquipped();
    std::vector<const TAVItem*> rows;
    std::vector<const TAVItemImprove*> improves;
    for (const auto& item : bag.getEquipPlayerItemList()) {
        rows.push_back(item->getItem());
        // Gems are item rows as well, so one loop can add up both: four rows for each piece of
        // equipment.
        for (int socket = 0; socket < kGemsEach; ++socket) rows.push_back(item->getGemObj(socket));
        improves.push_back(CGameData::instance()->getItemImprove(item->getItem()->improveID));
    }
    const auto sumOfRows = [&] {
        int sum = 0;
        for (const TAVItem* row : rows) sum += row->getItemBuffValue(1);
        for (const TAVItemImprove* improve : improves) {
            // An improvement counts when its first power is the one asked for, multiplied by the
            // level: a powerValue1 of 12 adds 60 at level 5.
            if (improve->power1 == 1) sum += improve->powerValue1 * kImproveLevel;
        }
        return sum;
    };
    for (auto _ : state) {
        for (int read = 0; read < kReads; ++read) benchmark::DoNotOptimize(sumOfRows());
    }
}

}  // namespace

BENCHMARK(EquipmentBonus)->Apply(compared);
BENCHMARK(EquipmentBonusOfRowsAtHand)->Apply(compared);
