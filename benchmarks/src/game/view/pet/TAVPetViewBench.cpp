/*
 * Times two windows about pets, each with a small and a large amount of data, to show how the cost
 * grows. Both benchmarks start from openScene, which has already shown one frame, and then run
 * each pass in its own autorelease scope. OpenPets builds the whole window anew in each pass,
 * whereas TurnToARace keeps one view and only refreshes it.
 */
#include "game/view/pet/TAVPetView.h"

#include "benchmarks/support/Compared.h"
#include "benchmarks/support/SilentLog.h"
#include "game/view/pet/PanelPetWiki.h"
#include "game/world/pet/PetWikiMgr.h"
#include "platform/engine/base/ReleasePool.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/support/EnterMap.h"
#include "tests/support/GameTables.h"
#include "tests/support/OpenWorld.h"
#include "tests/support/PetOfKind.h"

using engine::Ref;
using engine::TestDriver;

namespace {

Ref<engine::Scene> openScene() {
    TestDriver::start();
    openPackedWorld();
    Ref<engine::Scene> scene = engine::Scene::create();
    engine::Director::instance()->runFirstScene(scene);
    TestDriver::frame();
    return scene;
}

TAVPet* petOfNumber(int32_t id) {
    constexpr int32_t kKinds = 20;
    // Kinds go round from 1 to 20, so id 20 gives kind 1 and id 21 kind 2. The id set below stays
    // different for each pet even where the kind repeats.
    TAVPet* pet = petOfKind(1 + id % kKinds, 30);
    pet->m_id = id;
    return pet;
}

/// The window of the pets, from the tap to its first frame. Goal: with 200 pets at most 1.5 times as long as
/// with 5.
void OpenPets(benchmark::State& state) {
    const SilentLog silence;
    const Ref<engine::Scene> scene = openScene();
    const Ref<TAVPlayer> player = engine::adopt(new TAVPlayer);
    // As many as the largest argument of this benchmark; raise both together.
    player->m_maxPetCount = 200;
    for (int32_t id = 1; id <= state.range(0); id++) player->addPet(petOfNumber(id));
    enterVillage(player);
    for (auto _ : state) {
        const engine::AutoreleaseScope scope;
        scene->addChild(TAVPetView::createView());
        TestDriver::frame();
        // The window is taken out again within the timed pass, so the next pass starts from an
        // empty scene.
        scene->removeAllChildren();
    }
    leaveMap();
}
BENCHMARK(OpenPets)->Arg(5)->Arg(200)->Apply(compared);

/// Another race in the encyclopaedia. Goal: with 600 kinds at most 3 times as long as with 20.
void TurnToARace(benchmark::State& state) {
    const SilentLog silence;
    const Ref<engine::Scene> scene = openScene();
    // The query starts at row 21 whatever its limit: 600 adds the rows 21 to 600, and 20 adds row
    // 21 alone. The new rows are all of race 1 and share twelve icons, 10001 to 10012.
    const GameTables tables(
        "DELETE FROM tbl_pet_model WHERE id > 20;"
        "WITH RECURSIVE n(n) AS (SELECT 21 UNION ALL SELECT n + 1 FROM n WHERE n < " +
        std::to_string(std::max<int64_t>(state.range(0), 21)) +
        ") INSERT INTO tbl_pet_model(id, groupId, name, icon, race, serialID, quality) "
        "SELECT n, n, 'kind', 10001 + n % 12, 1, n, 1 FROM n;");
    PetWikiMgr* wiki = PetWikiMgr::instance();
    // The manager is shared by the whole process, so ids left by an earlier run would add to those
    // pushed here.
    wiki->clear();
    for (int32_t id = 1; id <= state.range(0); id++) wiki->openedIDList.push_back(id);
    PanelPetWiki* view = PanelPetWiki::createView();
    scene->addChild(view);
    for (auto _ : state) {
        const engine::AutoreleaseScope scope;
        view->refreshView();
        TestDriver::frame();
    }
    wiki->clear();
}
BENCHMARK(TurnToARace)->Arg(20)->Arg(600)->Apply(compared);

}  // namespace
