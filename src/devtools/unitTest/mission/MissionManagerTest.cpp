/*
 * Asks the mission manager about missions and logs the answers. Some missions are mocks built from
 * short texts, others are looked up by id in the manager itself. For the mocks, a player gets a
 * certain progress or history, and the manager then judges the mission for that player. The only
 * check is that an active player is set. That player belongs to the shared manager, so the case
 * that replaces it has to put the former one back.
 */
#include "game/world/mission/TAVMissionManager.h"

#include <UnitTest++/UnitTest++.h>

#include "devtools/mock/TAVMock.h"
#include "game/data/world/TAVPlayerMission.h"
#include "game/world/CPlayer.h"
#include "game/world/condition/QVCondition.h"
#include "game/world/mission/TAVMission.h"
#include "platform/engine/base/Log.h"

using engine::formatted;
using engine::log;
using engine::Ref;

SUITE(MissionManager) {
    namespace {

    // Has to match the id in createSampleMission and in the players' mission texts, as
    // setMissionTarget is told by this id which mission to change.
    constexpr int kSampleMission = 1234;
    constexpr const char* kReward =
        "exp=111,money2=222,money3=333,fix=11:1 12:2 13:3 14:4,job=21:1 22:2 23:3 24:4";

    /// A mission with three targets, which ask for 1, 2 and 3. Its conditions: mission 1 is complete, and
    /// mission 2 is accepted.
    Ref<TAVMission> createSampleMission() {
        // The condition kinds go into the text as numbers taken from QVCondition, so it stays
        // right if those constants change.
        return TAVMock::createMission(
            "id=1234,name=hello,desc=Mission Desc,level=10,startNPC=1,startMap=6001,completeNPC=2,"
            "completeMap=6002,rewardType=1,type=2,",
            "type=1,target=1,count=1,map=6003,npc=3;type=2,target=2,count=2,map=6002,npc=2;"
            "type=3,target=3,count=3,map=6001,npc=1;",
            kReward, formatted("%d = 1, %d = 2", QVCondition::MissionComplete, QVCondition::MissionAccept));
    }

    Ref<CPlayer> createPlayerWith(const char* mission) {
        Ref<CPlayer> player = TAVMock::createCPlayer(1, "");
        player->addMission(TAVMock::createPlayerMission(mission));
        return player;
    }

    }  // namespace

    TEST(Hello) {
        log("Hello MissionManager");
    }

    TEST(ToString) {
        // Comes before toString, so that the log shows the manager after its setup.
        TAVMissionManager::instance()->init();
        log("MissionManager: %s", TAVMissionManager::instance()->toString().c_str());
    }

    TEST(GetMission) {
        constexpr int kId = 601;
        const TAVMission* mission = TAVMissionManager::instance()->getMission(kId);
        // An id without a mission gives an empty text here instead of a null pointer for %s.
        log("Mission-%d: %s", kId, mission ? mission->toString().c_str() : "");
    }

    TEST(MockMission) {
        log("Hello MockMission");
        // Differs from the sample mission: the targets ask for 3, 2 and 1, and a semicolon
        // separates the conditions instead of a comma.
        const Ref<TAVMission> mission = TAVMock::createMission(
            "id=123,name=hello,desc=Mission Desc,level=10,startNPC=1,startMap=6001,completeNPC=2,"
            "completeMap=6002,rewardType=1,type=2,",
            "type=1,target=2,count=3,map=6003,npc=3;type=2,target=3,count=2,map=6002,npc=2;"
            "type=3,target=4,count=1,map=6001,npc=1;",
            kReward, formatted("%d = 1; %d = 2", QVCondition::MissionComplete, QVCondition::MissionAccept));
        log("Mission: %s", mission->toString().c_str());
    }

    TEST(getPlayerMissionStatus) {}

    TEST(isMissionTargetDone) {
        // One row for each step, against required counts of 1, 2 and 3. The first has no progress;
        // the second passes the first target and meets the second, but has 0 for the third; the
        // last meets all three. The fourth value has no target in the sample.
        constexpr int kProgress[][TAVPlayerMission::TargetCount] = {{0, 0, 0, 0}, {2, 2, 0, 0}, {1, 2, 3, 0}};
        log("Hello isMissionTargetDone");
        const Ref<TAVMission> mission = createSampleMission();
        const Ref<CPlayer> player = createPlayerWith("id=1234,t1=0,t2=0,t3=0,t4=0");
        int number = 0;
        for (const auto& progress : kProgress) {
            int index = 0;
            // Writes a value for each index, so nothing of the previous row is left in the player,
            // who is the same in all steps.
            for (const int value : progress) player->setMissionTarget(kSampleMission, index++, value);
            log("mission=%s", player->toStringPlayerMissions().c_str());
            log("Checking the test-%d flag=%d", number++,
                TAVMissionManager::isMissionTargetDone(mission, player));
        }
    }

    TEST(isMissionCondOK) {
        // Mission ids, where 0 means none. The sample asks for mission 1 complete and mission 2
        // accepted: the first row has neither, the second just the accepted one, the third both.
        struct {
            int accepted, completed;
        } constexpr kHistories[] = {{0, 0}, {2, 0}, {2, 1}};
        log("Hello isMissionCondOK");
        const Ref<TAVMission> mission = createSampleMission();
        const Ref<CPlayer> player = createPlayerWith("id=1234,t1=0,t2=0,t3=0,t4=0");
        int number = 0;
        for (const auto& [accepted, completed] : kHistories) {
            // Both records are emptied because the player is reused; otherwise, a mission from an
            // earlier row would still count. The first pass also removes mission 1234, which the
            // player was created with.
            player->resetMissionBytes();
            player->removeAllMission();
            if (accepted > 0) player->addMission(TAVMock::createPlayerMission(formatted("id=%d", accepted)));
            if (completed > 0) player->setMissionComplete(completed, true);
            log("Info: %s missions=\n%s", player->toStringMissionBytes().c_str(),
                player->toStringPlayerMissions().c_str());
            log("Checking the test-%d flag=%d", number++,
                TAVMissionManager::isMissionCondOK(mission, player));
        }
    }

    TEST(getContentWithStatus) {
        TAVMissionManager* manager = TAVMissionManager::instance();
        const Ref<TAVMission> mission = createSampleMission();
        // A Ref, so that the former player stays alive while another one is active.
        const Ref<CPlayer> before = manager->getActivePlayer();
        // The progress of 1, 2 and 3 equals what the three targets of the sample ask for.
        manager->setActivePlayer(createPlayerWith("id=1234,t1=1,t2=2,t3=3,t4=0"));
        CHECK(manager->getActivePlayer());
        for (const int status : {2, 1, 4, 5, 8})  // those that have a text
            log("### status=%d content=\n%s\n", status,
                manager->getContentWithStatus(mission, status).c_str());
        // The other cases share this manager. A failed CHECK is recorded without leaving the case,
        // so this line runs then as well.
        manager->setActivePlayer(before);
    }

    TEST(TestMissionRealData) {
        // Ids that the manager doesn't hold are logged as such and don't end the loop.
        for (const int id : {649, 650, 640, 624}) {
            const TAVMission* mission = TAVMissionManager::instance()->getMission(id);
            log("%d: %s", id, mission ? mission->toString().c_str() : "Mission is null");
        }
    }
}
