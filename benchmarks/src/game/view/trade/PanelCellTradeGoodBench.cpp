#include "game/view/trade/PanelCellTradeGood.h"

#include "benchmarks/support/Compared.h"
#include "benchmarks/support/PackedGame.h"
#include "tests/support/TradeGood.h"

namespace {

using Goods = std::vector<engine::Ref<TAVTradeGood>>;

Goods someGoods(int count) {
    constexpr int32_t kItems[] = {4001, 100020, 200022, 300003, 530011, 540001};
    Goods goods;
    for (int i = 0; i < count; ++i)
        goods.push_back(tradeGood(count - i, kItems[static_cast<size_t>(i) % std::size(kItems)], 1 + i, 100));
    return goods;
}

/// A page of four more, at the end of a list. Goal: as quick with 200 goods as with ten, since only the rows
/// in sight are built.
void addPage(benchmark::State& state, int listed) {
    const PackedGame game;
    const Goods before = someGoods(listed), page = someGoods(4);
    const auto list = engine::adopt(new PanelCellTradeGoodTable);
    list->setContentSize({450, 300});
    list->initTable();
    game.scene->addChild(list);
    auto* table = dynamic_cast<engine::TableView*>(list->children().begin()->get());
    for (auto _ : state) {
        state.PauseTiming();
        list->updateSellTradeGoodList(before, TradeType::Browsed);
        table->setContentOffset(table->maxOffset());  // a finger has pulled it there
        engine::TestDriver::frame();
        state.ResumeTiming();
        list->addRecords(page, NullRecord::IsLeftOut, TradeType::Browsed);
        engine::TestDriver::drainPool();
    }
    list->removeFromParent();
}

void AddGoodsToTen(benchmark::State& state) {
    addPage(state, 10);
}

void AddGoodsToTwoHundred(benchmark::State& state) {
    addPage(state, 200);
}

}  // namespace

BENCHMARK(AddGoodsToTen)->Apply(compared);
BENCHMARK(AddGoodsToTwoHundred)->Apply(compared);
