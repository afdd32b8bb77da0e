#include "game/data/player/TAVPlayer.h"

#include <UnitTest++/UnitTest++.h>

#include "devtools/mock/TAVMock.h"
#include "game/data/world/TAVPlayerMission.h"
#include "game/world/CPlayer.h"
#include "platform/engine/base/Log.h"

using engine::log;
using engine::Ref;

// CPlayer passes these calls on to its TAVPlayer, so the same steps work with both.
SUITE(Player) {
    namespace {

    Ref<CPlayer> createModel() {
        return TAVMock::createCPlayer(1, "name=hello");
    }

    template <class Player>
    void logMissions(const Player& player) {
        log("missions=%s", player.toStringPlayerMissions().c_str());
    }

    /// The mission has the id 1.
    template <class Player>
    void addSampleMission(Player& player) {
        player.addMission(TAVMock::createPlayerMission("id=1,t1=8,t2=3"));
    }

    template <class Player>
    void removeSampleMission(Player& player) {
        addSampleMission(player);
        log("Before Remove");
        logMissions(player);
        player.removeMission(1);
        log("\nAfter Remove");
        logMissions(player);
    }

    void logStateOfMission(const TAVPlayer& player) {
        log("isComplete=%d", player.isMissionComplete(1));
    }
    void logStateOfMission(const CPlayer& player) {
        log("isComplete=%d isAccept=%d", player.isMissionComplete(1), player.isMissionAccept(1));
    }

    template <class Player>
    void completeSampleMission(Player& player) {
        addSampleMission(player);
        log("Before Complete");
        logMissions(player);
        logStateOfMission(player);
        player.completeMission(1);
        log("\nAfter Remove");
        logMissions(player);
        logStateOfMission(player);
    }

    /// Mission 1 is completed without having been accepted, mission 2 is accepted.
    template <class Player>
    void resetMissions(Player& player) {
        const auto logAll = [&player] {
            logMissions(player);
            log("complete1=%d complete2=%d", player.isMissionComplete(1), player.isMissionComplete(2));
        };
        player.addMission(TAVMock::createPlayerMission("id=2,t1=8,t2=3"));
        player.completeMission(1);
        log("\nBefore Reset\n");
        logAll();
        player.resetMission(1);
        player.resetMission(2);
        log("\nAfter Reset\n");
        logAll();
    }

    /// Logs the mission before and after a change of its first target, which is 8 at first.
    void changeTarget(void (CPlayer::*change)(int32_t id, int index, int32_t value)) {
        const Ref<CPlayer> player = createModel();
        addSampleMission(*player);
        log("\nBefore Reset\n");
        logMissions(*player);
        (player->*change)(1, 0, 2);
        log("\nAfter Reset\n");
        logMissions(*player);
    }

    }  // namespace

    TEST(Hello) {
        log("Hello UnitTest");
        TAVMock::setupWorld();
    }

    TEST(PlayerMission) {
        log("%s", TAVMock::createPlayerMission("id=1234,t1=1,t2=2,t3=3,t4=4")->toString().c_str());
    }

    TEST(MissionComplete) {
        TAVPlayer player;
        for (const auto& [id, isComplete] : {std::pair(1, false), {2, true}, {3, true}, {4, false}}) {
            player.setMissionComplete(id, isComplete);
            log("mission=%d expect=%d result=%d", id, isComplete, player.isMissionComplete(id));
        }
    }

    TEST(addMission) {
        TAVPlayer player;
        addSampleMission(player);
        logMissions(player);
    }

    TEST(removeMission) {
        TAVPlayer player;
        removeSampleMission(player);
    }

    TEST(completeMission) {
        TAVPlayer player;
        completeSampleMission(player);
    }

    TEST(resetMission) {
        TAVPlayer player;
        resetMissions(player);
    }

    TEST(addMissionCPlayer) {
        log("AddMission to CPlayer");
        const Ref<CPlayer> player = createModel();
        addSampleMission(*player);
        logMissions(*player);
    }

    TEST(removeMissionCPlayer) {
        removeSampleMission(*createModel());
    }

    TEST(completeMissionCPlayer) {
        completeSampleMission(*createModel());
    }

    TEST(resetMissionCPlayer) {
        resetMissions(*createModel());
    }

    TEST(CountAndGetMission) {
        log("CountAndGetMission");
        const Ref<CPlayer> player = createModel();
        for (const char* mission : {"id=1,t1=2,t2=3", "id=2,t1=3,t2=4", "id=3,t1=4,t2=5"})
            player->addMission(TAVMock::createPlayerMission(mission));
        log("missionCount=%d", player->getMissionCount());
        for (int i = 0; i < player->getMissionCount(); i++)
            log("%d: %s", i, player->getMissionAtIndex(i)->toString().c_str());
    }

    TEST(nextMission) {
        log("NextMission");
        const Ref<CPlayer> player = createModel();
        log("Before set: %d", player->getNextMission());
        player->setNextMission(1234);
        log("After set: %d", player->getNextMission());
    }

    TEST(toString) {
        log("toString");
        const Ref<CPlayer> player = createModel();
        log("toString");
        log("Player.toString:\n%s\n\n", player->toString().c_str());
    }

    TEST(setMissionTarget) {
        changeTarget(&CPlayer::setMissionTarget);
    }

    TEST(addMissionTarget) {
        changeTarget(&CPlayer::addMissionTarget);
    }
}
