#include "game/data/TAVActionManager.h"

#include <deque>
#include <memory>
#include <mutex>
#include <vector>

#include "benchmarks/support/Compared.h"
#include "game/data/TAVAction.h"

// What every frame spends on the work that other threads have posted, beside a plain list of the same
// actions; and on looking for some, beside a look into two lists that are locked.

namespace {

constexpr int kActions = 100'000;

void PostAndDrain100000Actions(benchmark::State& state) {
    TAVActionManager* manager = TAVActionManager::instance();
    for (auto _ : state) {
        for (int i = 0; i < kActions; ++i) manager->addAction(i);
        manager->executeAllActions();
    }
}

void PostAndDrain100000Actions_plainList(benchmark::State& state) {
    for (auto _ : state) {
        std::vector<std::unique_ptr<TAVAction>> actions;
        for (int i = 0; i < kActions; ++i) actions.push_back(std::make_unique<TAVAction>(i));
        for (const auto& action : actions) action->execute();
    }
}

void DrainWithNothingPosted(benchmark::State& state) {
    for (auto _ : state) TAVActionManager::instance()->executeAllActions();
}

void DrainWithNothingPosted_lockedLists(benchmark::State& state) {
    struct {
        std::mutex mutex;
        std::deque<TAVAction*> actions;
    } lists[2];
    for (auto _ : state) {
        for (auto& list : lists) {
            const std::scoped_lock lock(list.mutex);
            benchmark::DoNotOptimize(list.actions.empty());
        }
    }
}

}  // namespace

BENCHMARK(PostAndDrain100000Actions)->Apply(compared);
BENCHMARK(PostAndDrain100000Actions_plainList)->Apply(compared);
BENCHMARK(DrainWithNothingPosted)->Apply(compared)->Unit(benchmark::kNanosecond);
BENCHMARK(DrainWithNothingPosted_lockedLists)->Apply(compared)->Unit(benchmark::kNanosecond);
