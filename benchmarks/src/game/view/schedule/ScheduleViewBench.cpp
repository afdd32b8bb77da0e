/*
 * Times the opening of the schedule window for a player with a hundred missions, and of an empty
 * popup with four tabs as the measure to compare it with. BusyDay sets up tables, missions, player
 * and scene, and undoes the global settings when it goes. OpenWindow takes the function that makes
 * the window, so both cases run through the same steps.
 */
#include "game/view/schedule/ScheduleView.h"

#include "benchmarks/support/Compared.h"
#include "benchmarks/support/SilentLog.h"
#include "game/data/world/TAVPlayerMission.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/PackedWorld.h"
#include "tests/support/EnterMap.h"
#include "tests/support/GameTables.h"
#include "tests/support/Missions.h"

using engine::TestDriver;

namespace {

constexpr int kMissions = 100;
// Rows 1001 to 1100, one for each mission: dungeon 1001 belongs to mission 1, dungeon 1100 to
// mission 100. A change of kMissions needs the same change of the limit here. The least level, id
// % 12, is 11 at most, so a player of level 12 reaches it everywhere.
constexpr const char* kDungeons = R"(
    WITH RECURSIVE number(id) AS (SELECT 1001 UNION ALL SELECT id + 1 FROM number WHERE id < 1100)
    INSERT INTO tbl_dungeon(id, type, icon, name, reqMinLevel, reqMaxLevel, missionID)
    SELECT id, 1, 1, 'Dungeon', id % 12, 70, id - 1000 FROM number;
)";

std::vector<MissionRecord> manyMissions() {
    std::vector<MissionRecord> missions;
    for (int id = 1; id <= kMissions; ++id) missions.push_back({.id = id, .targets = {{.count = 3}}});
    return missions;
}

/// Somebody who has a hundred things to do, in as many dungeons.
class BusyDay {
public:
    // Members are set up before this body runs, so the dungeon rows and mission records are in
    // place when the player gets the missions.
    BusyDay() {
        TestDriver::start();
        engine::Files::setPackageRoot(packedWorld() / "package");
        const auto player = engine::adopt(new TAVPlayer);
        player->m_id = 1;
        player->m_level = 12;
        for (int id = 1; id <= kMissions; ++id) {
            const auto mission = engine::adopt(new TAVPlayerMission);
            mission->setMissionID(id);
            player->addMission(mission);
        }
        enterVillage(player);
        engine::Director::instance()->runFirstScene(scene);
        TestDriver::frame();
    }
    ~BusyDay() {
        engine::Director::instance()->reset();
        leaveMap();
        engine::Files::setPackageRoot(".");
    }

    // Declared before the private members, so it is created before them and destroyed after them.
    const engine::Ref<engine::Scene> scene = engine::Scene::create();

private:
    const SilentLog m_silence;
    const GameTables m_tables{kDungeons};
    const Missions m_missions{manyMissions()};
};

TAVBasePopupView* openSchedule() {
    return ScheduleView::create();
}

TAVBasePopupView* openEmptyPopup() {
    auto* popup = TAVBasePopupView::createView(PopupType::Large, TAVBasePopupView::HAS_TAB, false);
    for (const char* tab : {"目标", "任务", "副本 ", "活动"})
        popup->getFrame()->getTabContainer()->addTabPage(tab, engine::Layer::create());
    return popup;
}

/// From the touch to the first frame with the window. Goal: no more than a frame longer than an empty one.
void OpenWindow(benchmark::State& state, TAVBasePopupView* (*open)()) {
    const BusyDay day;
    for (auto _ : state) {
        TAVBasePopupView* window = open();
        day.scene->addChild(window);
        TestDriver::frame();
        // Closing the window, and the frame after it, stay out of the measured time; only making,
        // adding and first showing count.
        state.PauseTiming();
        window->removeFromParent();
        TestDriver::frame();
        state.ResumeTiming();
    }
}
BENCHMARK_CAPTURE(OpenWindow, EmptyWithTabs, openEmptyPopup)->Apply(compared);
BENCHMARK_CAPTURE(OpenWindow, Schedule, openSchedule)->Apply(compared);

}  // namespace
