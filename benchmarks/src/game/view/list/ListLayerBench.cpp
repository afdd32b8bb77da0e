/*
 * Times the building of single list rows and the scrolling of a long list. The two row benchmarks
 * share fillRows, which keeps one data object and fills a new cell from it in each pass.
 * ScrollBagItems puts a table of kRows items into the scene, moves its offset by a fixed step and
 * runs a frame after each move. Beside the average it reports the slowest frame, measured in
 * processor time of this thread.
 */
#include "game/view/list/ListLayer.h"

#include <ctime>

#include "benchmarks/support/Compared.h"
#include "benchmarks/support/PackedGame.h"
#include "game/data/social/TAVAroundInfo.h"
#include "game/view/list/PanelCellItem.h"
#include "game/view/list/PanelCellItemHalf.h"
#include "game/view/list/PanelCellNearbyPlayerList.h"
#include "platform/engine/base/ReleasePool.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Scene.h"

using engine::Ref;
using engine::TestDriver;

namespace {

constexpr int kRows = 200;

Ref<TAVPlayerItem> bagItem(int number) {
    constexpr int kItems[] = {4001, 50030, 100011, 100052, 300005, 50599};
    Ref<TAVPlayerItem> item = engine::adopt(new TAVPlayerItem);
    // The ids repeat after six numbers while the count goes on: number 7 gives kItems[1], 50030,
    // with a count of 7.
    item->itemID = kItems[number % std::size(kItems)];
    item->itemCount = static_cast<int16_t>(number);
    return item;
}

/// A row that comes into sight, built from its layout. Goal: under 1 ms.
template <class Data, class Record>
void fillRows(benchmark::State& state, Record* record) {
    const Ref<Data> data = engine::adopt(new Data(record));
    for (auto _ : state) {
        const engine::AutoreleaseScope scope;
        const Ref<engine::TableCell> cell = engine::adopt(new engine::TableCell);
        data->fillTableViewCell(cell);
    }
}

void FillBagItemRow(benchmark::State& state) {
    const PackedGame game;
    // The temporary Ref lives until the whole call has ended, so the raw pointer stays valid in
    // every pass.
    fillRows<PanelCellPlayerItemData>(state, bagItem(0).get());
}

void FillHalfItemRow(benchmark::State& state) {
    const PackedGame game;
    const Ref<TAVPlayerItem> item = bagItem(0);
    fillRows<PanelCellItemHalfData>(state, item.get());
}

/// What this thread has worked so far: others that keep the machine busy don't count.
double threadMillis() {
    timespec time{};
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
    return static_cast<double>(time.tv_sec) * 1e3 + static_cast<double>(time.tv_nsec) / 1e6;
}

/// A frame of 200 bag items in fast motion, from the first to the last and back. Goal: none over 16 ms.
void ScrollBagItems(benchmark::State& state) {
    const PackedGame game;
    std::vector<Ref<TAVPlayerItem>> items;
    for (int i = 0; i < kRows; ++i) items.push_back(bagItem(i));

    const auto list = engine::adopt(new PanelCellPlayerItemTable);
    list->setContentSize({390, 500});
    list->initTable();
    list->updatePlayerItemList({items.begin(), items.end()});
    game.scene->addChild(list);
    auto* table = dynamic_cast<engine::TableView*>(list->children().begin()->get());

    const float top = table->minOffset().y;
    float step = 40;
    const auto scrollOn = [&] {
        const float next = table->contentOffset().y + step;
        // Turns round before a step would leave the range from top to 0: at offset -20 with step
        // 40, next is 20, so the step becomes -40 and the list moves to -60.
        if (next > 0 || next < top) step = -step;
        table->setContentOffset({0, table->contentOffset().y + step});
        TestDriver::frame();
    };
    for (int i = 0; i < kRows; ++i) scrollOn();  // the first frames load pictures and fonts
    double worst = 0;
    for (auto _ : state) {
        const double before = threadMillis();
        scrollOn();
        // The average would hide a single slow frame, so the longest one is kept, in milliseconds.
        worst = std::max(worst, threadMillis() - before);
    }
    state.counters["worst"] = worst;
    list->removeFromParent();
}

}  // namespace

BENCHMARK(FillBagItemRow)->Apply(compared);
BENCHMARK(FillHalfItemRow)->Apply(compared);
BENCHMARK(ScrollBagItems)->Apply(compared);
