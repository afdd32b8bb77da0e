/*
 * Measures what the screen over the world costs, in idle frames and on entering the world. Game
 * builds a package in a temporary folder, starts the world scene from it and resets the shared
 * managers at the end. The Screen value picks the variant: the screen's layout file is missing,
 * its update is unscheduled, or it runs as usual. ShowWorld also counts the allocations of a
 * single update.
 */
#include "game/view/world/PanelNewWorld.h"

#include <filesystem>

#include "benchmarks/support/Compared.h"
#include "benchmarks/support/CountedAllocations.h"
#include "benchmarks/support/SilentLog.h"
#include "engine/resource/QVResourceReader.h"
#include "engine/util/QVConfigManager.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/view/world/TAVWorldView.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/PackedWorld.h"
#include "tests/support/EnterMap.h"
#include "tests/support/TemporaryFolder.h"

using engine::TestDriver;

namespace {

// Game itself only acts on WithoutScreen; ShowWorld handles the other two after the world has been
// entered.
enum Screen { WithoutScreen, WithoutItsUpdate, WithScreen };

/// Somebody in the middle of the story, in the village.
class Game {
public:
    explicit Game(Screen screen) {
        namespace fs = std::filesystem;
        TestDriver::start();
        const fs::path package = m_folder.path("package");
        fs::create_directory(package);
        // A copy, because the next step may delete a file, and the packed world is used by other
        // benchmarks too.
        fs::copy(packedWorld() / "package/game", package / "game", fs::copy_options::recursive);
        // Has to happen before the world scene is made below, which would otherwise find the
        // layout.
        if (screen == WithoutScreen) fs::remove(package / "game/gui/worldViewNew.paneli");
        engine::Files::setPackageRoot(package);
        engine::Files::addSearchPath("game/gui/");
        TAVGameDB::instance()->openDB(packedWorld() / "res/table.db");
        QVResourceReader::instance()->ToBigFileMode(packedWorld() / "res/");
        QVConfigManager::instance()->setInverseContentScale(1);
        const auto player = engine::adopt(new TAVPlayer);
        player->m_id = 1;
        player->m_job = 1;
        player->m_level = 12;
        for (const int32_t mission : {103, 111, 112, 122}) player->setMissionComplete(mission, true);
        enterVillage(player);
        engine::Director::instance()->runFirstScene(engine::adopt(new TAVWorldScene));
        TestDriver::frames(5);
    }
    // The folder member is destroyed after this body, so the package root no longer points into it
    // by then.
    ~Game() {
        engine::Director::instance()->reset();
        CWorld::instance()->cleanWorld(false);
        QVResourceReader::instance()->ToPlainFileMode();
        engine::Files::setPackageRoot(".");
    }

    // Works only while a TAVWorldScene is the running scene, as it is once Game has been
    // constructed.
    static PanelNewWorld* screen() {
        auto* scene = dynamic_cast<TAVWorldScene*>(engine::Director::instance()->runningScene());
        return scene->getWorldView()->getPanelNewWorld();
    }

private:
    const SilentLog m_silence;
    const TemporaryFolder m_folder;
};

/// A frame of the world in which nothing happens. Goal: at most 1.1 times the frame without the screen's own
/// update, which allocates nothing.
void ShowWorld(benchmark::State& state, Screen kind) {
    const Game game(kind);
    if (kind == WithoutItsUpdate) Game::screen()->unscheduleUpdate();
    const long before = counted_allocations::count();
    // One update called by hand between the two counts, so the allocations of the rest of the
    // frame don't get into the counter.
    if (kind == WithScreen) Game::screen()->update(0);
    state.counters["allocations"] = static_cast<double>(counted_allocations::count() - before);
    for (auto _ : state) TestDriver::frame();
}
BENCHMARK_CAPTURE(ShowWorld, WithoutItsUpdate, WithoutItsUpdate)->Apply(compared);
BENCHMARK_CAPTURE(ShowWorld, WithScreen, WithScreen)->Apply(compared);

/// As after each window and each fight. Goal: at most twice as long as without the screen.
void EnterWorld(benchmark::State& state, Screen kind) {
    const Game game(kind);
    for (auto _ : state) {
        TAVSceneManager::gotoWorld();
        TestDriver::frame();
    }
}
BENCHMARK_CAPTURE(EnterWorld, WithoutScreen, WithoutScreen)->Apply(compared);
BENCHMARK_CAPTURE(EnterWorld, WithScreen, WithScreen)->Apply(compared);

}  // namespace
