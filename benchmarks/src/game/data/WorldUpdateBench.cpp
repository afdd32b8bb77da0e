#include "benchmarks/support/WorldUpdate.h"

#include "benchmarks/support/Compared.h"
#include "benchmarks/support/SilentLog.h"
#include "game/answers/TAVControlDecoder.h"
#include "game/data/TAVActionManager.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/TAVControl.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/support/GameTables.h"

// What comes in at every change of the map: the own character alone, and with the hundred players who stand
// there, read into records, beside a plain copy of the same bytes.

namespace {

void copy(benchmark::State& state, const WireBytes& bytes) {
    for (auto _ : state)
        benchmark::DoNotOptimize(std::vector<uint8_t>(bytes.data(), bytes.data() + bytes.size()));
}

void CharacterRead(benchmark::State& state) {
    const SilentLog silence;
    const GameTables tables;
    const WireBytes bytes = veteranBytes();
    for (auto _ : state) bytes.readInto(*engine::adopt(new TAVPlayer));
}

void CharacterCopied(benchmark::State& state) {
    copy(state, veteranBytes());
}

void WorldUpdateRead(benchmark::State& state) {
    const SilentLog silence;
    const GameTables tables;
    const WireBytes bytes = worldUpdateBytes();
    for (auto _ : state) {
        benchmark::DoNotOptimize(
            TAVControlDecoder::createControlWithData(bytes.data(), static_cast<int32_t>(bytes.size())));
    }
}

void WorldUpdateCopied(benchmark::State& state) {
    copy(state, worldUpdateBytes());
}

/// From one map to the other and back, a thousand times. Goal: as many objects as before.
void ChangeMap1000Times(benchmark::State& state) {
    constexpr int kChanges = 1000;
    const SilentLog silence;
    const GameTables tables;
    engine::TestDriver::start();
    const WireBytes maps[] = {worldUpdateBytes(1001), worldUpdateBytes(1009)};
    const auto enter = [](const WireBytes& map) {
        TAVControlDecoder::createControlWithData(map.data(), static_cast<int32_t>(map.size()))->execute();
        TAVActionManager::instance()->executeAllActions();
        engine::TestDriver::drainPool();
    };
    enter(maps[1]);
    const int before = engine::Object::liveObjects();
    for (auto _ : state) {
        for (int i = 0; i < kChanges; ++i) enter(maps[i % 2]);
    }
    state.counters["objects left"] = engine::Object::liveObjects() - before;
    CWorld::instance()->cleanWorld(false);
}

}  // namespace

BENCHMARK(CharacterRead)->Apply(compared)->Unit(benchmark::kMicrosecond);
BENCHMARK(CharacterCopied)->Apply(compared)->Unit(benchmark::kMicrosecond);
BENCHMARK(WorldUpdateRead)->Apply(compared)->Unit(benchmark::kMicrosecond);
BENCHMARK(WorldUpdateCopied)->Apply(compared)->Unit(benchmark::kMicrosecond);
BENCHMARK(ChangeMap1000Times)->Apply(compared);
