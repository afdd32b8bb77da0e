#include "game/view/player/PanelPlayerBag.h"

#include "benchmarks/support/Compared.h"
#include "benchmarks/support/SilentLog.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/view/player/TAVPlayerScene.h"
#include "platform/engine/base/ReleasePool.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "tests/support/EnterMap.h"
#include "tests/support/OpenWorld.h"

using engine::Ref;
using engine::TestDriver;

namespace {

/// All that an answer of the server changes while the bag is open. "Use ten" gives twenty of them in a row.
/// Goal: with 240 full slots at most 1.5 times as long as with 30.
void RefreshBag(benchmark::State& state) {
    constexpr int kOpensBag = 106;  // the mission
    constexpr int32_t kHat = 100021;
    const SilentLog silence;
    TestDriver::start();
    openPackedWorld();
    const Ref<TAVPlayer> player = engine::adopt(new TAVPlayer);
    player->setMissionComplete(kOpensBag, true);
    enterVillage(player);
    TAVBag* bag = TAVBag::instance();
    bag->clear();
    bag->setBagCount(static_cast<int>(state.range(0)));
    bag->addItem(CGameData::instance()->getItem(kHat), static_cast<int>(state.range(0)));

    const Ref<TAVPlayerScene> scene = engine::adopt(new TAVPlayerScene);
    engine::Director::instance()->runFirstScene(scene);
    TestDriver::frame();
    for (auto _ : state) {
        const engine::AutoreleaseScope scope;
        scene->refreshBag();
    }
    bag->clear();
    leaveMap();
}
BENCHMARK(RefreshBag)->Arg(30)->Arg(240)->Apply(compared);

}  // namespace
