/*
 * Takes one side mission, the grandmother's tea, through the real screens: accepting it, following
 * its way, giving it up, sharing it and handing it in. openTea() brings its popup up, a button is
 * pressed by its label, and waitForStatus() waits until the answer has reached the mission
 * manager. The tests differ mainly in what the player owns or has begun when he enters.
 */
#include "game/answers/push/TAVControlMission.h"
#include "game/data/item/TAVBag.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/mission/TAVMissionInfoPopupView.h"
#include "game/view/pet/TAVPetScene.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/CNPC.h"
#include "game/world/CWorld.h"
#include "game/world/FindPathMgr.h"
#include "game/world/event/TAVGameEventManager.h"
#include "game/world/mission/TAVMissionManager.h"
#include "game/world/mission/TAVMissionSchedule.h"
#include "game/world/mission/TargetData.h"
#include "services/Player.h"
#include "tests/support/InTheGame.h"

namespace {

/// Missions as players meet them: told by the people on the map, kept by the servers.
class MissionRoad : public InTheGame {
protected:
    /// Listens to grandmother until she tells of her tea.
    static void openTea() {
        constexpr const char* kTitle = "外婆的药草茶";
        TAVGameEventManager* story = TAVGameEventManager::instance();
        // A story that is still running has to end first, because the next step starts a new one.
        Screen::waitUntil([&] { return !story->isEventStarted(); }, "the end of the last story");
        story->triggerEvent(CWorld::instance()->getNPCList(kGrandmother).front());
        // Runs at each poll and taps the talk onward by one step. It looks for the title before
        // tapping, so no tap lands on the screen once the choice is there.
        const auto goOn = [&] {
            if (Screen::shows(kTitle)) return true;
            engine::TestDriver::tap(240, 200);
            return false;
        };
        Screen::waitUntil(goOn, kTitle);
        Screen::press(kTitle);
    }
    static int32_t status(int32_t id) { return missions->getPlayerMissionStatus(id); }
    static void waitForStatus(int32_t id, int32_t wanted) {
        Screen::waitUntil([&] { return status(id) == wanted; }, "status " + std::to_string(wanted));
    }

    static inline TAVMissionManager* const missions = TAVMissionManager::instance();
    /// Three herbs for her tea.
    static constexpr int32_t kTea = 1, kGrandmother = 104, kHerb = 300006;
};

}  // namespace

TEST_F(MissionRoad, LeadsToWhatIsToDo) {
    // Main mission 649 is already accepted, so the tea has a rival for the way.
    enter([](services::Player& player) { player.missions = {{.id = 649}}; });
    openTea();
    Screen::picture("mission-offer");
    Screen::press("接受");
    waitForStatus(kTea, TAVMissionManager::InProgress);
    Screen::waitUntil([] { return FindPathMgr::instance()->isFindPath(); }, "the way");
    EXPECT_EQ(missions->getScheduleTarget()->missionID, 649) << "the main story comes first";

    openTea();
    // Going there closes the talk as well as starting the walk, as the next two checks show.
    Screen::press("前往");
    EXPECT_TRUE(FindPathMgr::instance()->isFindPath());
    EXPECT_FALSE(TAVGameEventManager::instance()->isEventStarted());

    openTea();
    Screen::picture("mission-open");
    Screen::press("放弃");
    // Giving up leads back to Acceptable, so the mission can be taken again later.
    waitForStatus(kTea, TAVMissionManager::Acceptable);
    EXPECT_FALSE(TAVGameEventManager::instance()->isEventStarted());
}

TEST_F(MissionRoad, CanBeginWithATeamMate) {
    enter();
    // Executes the push directly, as if a team mate's offer had just arrived.
    const auto share = [](int32_t mission) {
        TAVControlMission push;
        push.setOp(TAVControlMission::ShareAccept);
        push.setMissionID(mission);
        push.execute();
    };
    constexpr int32_t kOfANewerVersion = 30'000;
    // A mission that this client's tables don't know must be passed over without a popup.
    share(kOfANewerVersion);
    EXPECT_TRUE(Screen::all<TAVMissionInfoPopupView>().empty());
    share(kTea);
    Screen::waitFor("接受");
    Screen::press("接受");
    waitForStatus(kTea, TAVMissionManager::InProgress);
    EXPECT_TRUE(Screen::all<TAVMissionInfoPopupView>().empty());

    TAVSceneManager::gotoPet();
    waitForScene<TAVPetScene>("the pets");
    share(kTea);
    EXPECT_TRUE(Screen::all<TAVMissionInfoPopupView>().empty()) << "only the map tells of it";
}

TEST_F(MissionRoad, EndsWithTheReward) {
    // The three herbs are in the bag from the start, so accepting leads straight to CanBeHandedIn
    // without any gathering.
    enter([](services::Player& player) { player.items.push_back({.slot = 24, .id = kHerb, .count = 3}); });
    openTea();
    Screen::press("接受");
    waitForStatus(kTea, TAVMissionManager::CanBeHandedIn);
    openTea();
    Screen::press("完成");
    waitForStatus(kTea, TAVMissionManager::Done);
    // Handing in takes the herbs, so slot 24 is empty afterwards.
    EXPECT_FALSE(CWorld::instance()->getMyPlayerData()->getBag()->getPlayerItemBySlotPos(24)) << "the herbs";
    std::vector<int32_t> listed;
    // The list takes the type of mission, here 1 for side missions, and a finished one must be
    // gone from it.
    TAVMissionSchedule::instance()->getMissionIDList(1, listed);
    EXPECT_EQ(std::ranges::count(listed, kTea), 0);
}
