/*
 * Checks the client's view of missions: the status of each, the lists of the schedule, the one to
 * follow first, the text shown and the way to the right NPC. A test describes its missions as
 * records, play() puts them in place with a player of level 10, and accept() adds progress as the
 * server would report it. TAVMissionManager and TAVMissionSchedule are single instances shared by
 * the tests, so play() has to come before any question. The tests then change the player's record
 * or the manager and ask again.
 */
#include "game/world/mission/TAVMissionManager.h"

#include <gtest/gtest.h>

#include <optional>

#include "game/data/config/TAVGameCfg.h"
#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVPlayerMission.h"
#include "game/world/CPlayer.h"
#include "game/world/condition/QVCondition.h"
#include "game/world/mission/TAVMission.h"
#include "game/world/mission/TAVMissionSchedule.h"
#include "game/world/mission/TargetData.h"
#include "tests/support/GameTables.h"
#include "tests/support/Missions.h"

using engine::adopt;
using engine::Ref;

namespace {

constexpr int kMain = 0, kSide = 1;
constexpr int kWithoutAccepting = 1, kAtOnce = 2;
constexpr int kCollect = 1, kDefeat = 2, kMission = 3, kAchieve = 4;
constexpr MissionRecord::Condition kLevelTen{1, 3, 10};

/// A player of level 10 whom the server tells of his missions.
class TAVMissionManagerTest : public testing::Test {
protected:
    void play(const std::vector<MissionRecord>& known) {
        // The order counts: the missions and the level must be in place before the schedule is
        // built from them. Putting in new missions also drops those of an earlier call.
        missions.emplace(known);
        record->m_level = 10;
        manager.setActivePlayer(player);
        manager.updateAllMissionSchedule();
    }
    void accept(int id, std::vector<int> counters = {}) {
        auto mission = adopt(new TAVPlayerMission);
        mission->setMissionID(id);
        // The mission has to be accepted before its counters are set, since they belong to the
        // accepted mission. Targets without a given counter keep their initial one.
        manager.acceptMission(mission);
        for (size_t i = 0; i < counters.size(); ++i)
            manager.setMissionTarget(id, static_cast<int>(i), counters[i]);
    }
    static std::vector<int32_t> listed(int8_t type) {
        std::vector<int32_t> ids;
        TAVMissionSchedule::instance()->getMissionIDList(type, ids);
        return ids;
    }
    static int32_t sought() { return TAVMissionSchedule::instance()->seekMission(); }
    std::string content(int id) {
        return manager.getContentWithStatus(manager.getMission(id), manager.getPlayerMissionStatus(id));
    }
    /// Where the mission sends the player: "kind:npc@map".
    std::string wayFor(int id) {
        // The kinds seen here are 1 for the NPC who gives the mission, 2 for one of its targets
        // and 3 for the NPC who takes it back. Without a target the answer is "nowhere".
        const Ref<TargetData> target = manager.getMissionTargetData(id);
        if (!target) return "nowhere";
        return std::to_string(target->kind) + ":" + target->npcName + "@" + std::to_string(target->mapID);
    }

    TAVMissionManager& manager = *TAVMissionManager::instance();
    // The player is built on this record, so a test can change the record directly and the manager
    // sees it.
    Ref<TAVPlayer> record = adopt(new TAVPlayer);
    Ref<CPlayer> player = adopt(new CPlayer(record));
    // Optional so that a test can take the missions away again while the manager lives on.
    std::optional<Missions> missions;
};

}  // namespace

TEST_F(TAVMissionManagerTest, KnowsHowThePlayerStandsWithEach) {
    using M = TAVMissionManager;
    play({
        {.id = 1},
        {.id = 2, .level = 11},
        {.id = 3, .level = 11, .needs = {{1, 3, 11}}},
        {.id = 4, .completeType = kWithoutAccepting, .targets = {{.count = 3}}},
        {.id = 5, .level = 11, .completeType = kWithoutAccepting},
        {.id = 6, .completeType = kAtOnce},
        {.id = 7},
        {.id = 8, .targets = {{.count = 2}, {.count = 1}}},
        {.id = 9, .targets = {{}, {}, {}, {}, {.count = 99}}},
        {.id = 10, .repeats = true},
    });
    for (const int id : {6, 7, 10}) record->setMissionComplete(id, true);
    accept(8, {2, 0});
    // Four counters are filled and the fifth target still wants 99, yet the mission can be handed
    // in: the fifth doesn't hold it up.
    accept(9, {1, 1, 1, 1});
    // Mission 10 is done once and accepted again, so two flags hold together: Completed, and
    // TargetsDone because it has no targets.
    accept(10);

    struct Case {
        int id;
        int status;
        int flags;  // which of them are true
    };
    // The flags add up the checks that must hold. Mission 0 stands for no demand and meets all
    // four, which makes 15, while the unknown 77 meets none. Mission 4 needs no accepting, so it
    // can be handed in with its three still uncounted.
    for (const auto& [id, status, flags] : std::vector<Case>{
             {0, M::NoAnswer, 15},
             {1, M::Acceptable, M::NotStarted},
             {2, M::LevelTooLow, M::NotStarted},
             {3, M::ConditionsUnmet, M::NotStarted},
             {4, M::CanBeHandedIn, M::NotStarted},
             {5, M::LevelTooLow, M::NotStarted},
             {6, M::CompletesAtOnce, M::Completed},
             {7, M::Done, M::Completed},
             {8, M::InProgress, M::TargetsOpen},
             {9, M::CanBeHandedIn, M::TargetsDone},
             {10, M::Done, M::Completed | M::TargetsDone},
             {77, M::NoAnswer, 0},
         }) {
        EXPECT_EQ(manager.getPlayerMissionStatus(id), status) << "mission " << id;
        for (const int flag : {1, 2, 4, 8})
            EXPECT_EQ(manager.checkCondition(id, flag), (flags & flag) != 0)
                << "mission " << id << ", " << flag;
    }
    // One matching flag is enough: mission 8 has open targets and not finished ones, but the pair
    // still holds.
    EXPECT_TRUE(manager.checkCondition(8, M::TargetsOpen | M::TargetsDone));

    // Without a player even mission 0 fails its check, and the calls that change missions must do
    // nothing.
    manager.clearActivePlayer();
    EXPECT_EQ(manager.getPlayerMissionStatus(1), M::NoAnswer);
    EXPECT_FALSE(manager.checkCondition(0, M::NotStarted));
    accept(1, {1});
    manager.removeMission(8);
    manager.setNextMission(1);
    manager.resetMission(8);
    EXPECT_TRUE(record->isMissionAccept(8)) << "nobody's missions change";
}

TEST_F(TAVMissionManagerTest, ListsWhatThePlayerHasAndCouldHave) {
    play({
        {.id = 1, .level = 3},
        {.id = 2, .level = 9},
        {.id = 3, .level = 9},
        {.id = 4, .level = 11},
        {.id = 5, .needs = {{1, 4, 10}}},
        {.id = 6, .completeType = kAtOnce},
        {.id = 7, .needs = {{QVCondition::MissionComplete, QVCondition::Equal, 100}}},
        {.id = 100, .type = kMain},
        {.id = 101, .type = kMain, .level = 50},
        {.id = 7000},
    });
    // The higher level comes first and equal levels go by ID: 2 and 3 at level 9, then 1 at level
    // 3. Left out are those whose level or condition isn't met, the one that completes at once,
    // and 7000.
    EXPECT_EQ(listed(kSide), (std::vector{2, 3, 1}));
    EXPECT_EQ(listed(kMain), std::vector<int>());

    accept(1);
    EXPECT_EQ(listed(kSide), (std::vector{1, 2, 3})) << "accepted ones first";
    manager.setNextMission(100);
    EXPECT_EQ(listed(kMain), std::vector{100});
    accept(100);
    EXPECT_EQ(listed(kMain), std::vector{100});
    manager.removeMission(100);
    record->setMissionComplete(100, true);
    manager.setNextMission(101);
    // Mission 101 asks for level 50 and the player has 10, but the story's next step is listed all
    // the same.
    EXPECT_EQ(listed(kMain), std::vector{101}) << "the next one shows whatever it asks for";
    EXPECT_EQ(listed(kSide), (std::vector{1, 2, 3})) << "the story changes only its own line";
    // Mission 7 has had its condition met since 100 was completed. It shows up now because
    // removing a side mission renews the side list.
    manager.removeMission(1);
    EXPECT_EQ(listed(kSide), (std::vector{2, 3, 1, 7})) << "what has waited for the story, too";

    missions.reset();
    EXPECT_EQ(listed(kSide), std::vector<int>());
}

TEST_F(TAVMissionManagerTest, LeadsThePlayerToWhatComesFirst) {
    play({
        {.id = 1},
        {.id = 2, .type = 2},
        {.id = 100, .type = kMain},
        {.id = 101, .type = kMain, .level = 50},
        {.id = TAVGameCfg::LAST_MISSION, .type = kMain},
    });
    // From here on the choice climbs: a side mission, then a main mission that can be accepted,
    // then begun ones, where side goes before type 2 and main before both.
    EXPECT_EQ(sought(), 1);
    manager.setNextMission(101);
    EXPECT_EQ(sought(), 1) << "the main mission is for later";
    manager.setNextMission(100);
    EXPECT_EQ(sought(), 100);
    accept(2);
    EXPECT_EQ(sought(), 2) << "what he has begun";
    accept(1);
    EXPECT_EQ(sought(), 1);
    accept(100);
    EXPECT_EQ(sought(), 100);
    // What was accepted last goes before that whole order, even before the main mission in
    // progress.
    TAVMissionSchedule::instance()->setLastAcceptMission(2);
    EXPECT_EQ(sought(), 2);

    for (const int id : {1, 2, 100}) {
        record->setMissionComplete(id, true);
        manager.removeMission(id);
    }
    manager.setNextMission(101);
    // Level 50 is still out of reach, but a main mission for later is better than no way at all.
    EXPECT_EQ(sought(), 101) << "nothing else is left";
    manager.setNextMission(TAVGameCfg::LAST_MISSION);
    EXPECT_EQ(sought(), 0) << "the end of the story";
    EXPECT_EQ(listed(kMain), std::vector<int>());
    EXPECT_EQ(manager.getScheduleTarget(), nullptr);
}

TEST_F(TAVMissionManagerTest, TellsWhatIsToDo) {
    const GameTables tables;
    // The name comes from the loaded tables, so the expected text follows them.
    const std::string item = CGameData::instance()->getItem(4001)->name;
    // The targets cover names that can't be found, which appear as ITEM_4, MISSION_9 or NULL, and
    // the unknown type 7, which appears as T_7_8. The last target of mission 2 wants a count of 0
    // and gets no line.
    play({
        {.id = 1,
         .targets =
             {{kCollect, 4001, 10}, {kCollect, 4, 1}, {kDefeat, 5, 2}, {kMission, 2, 1}, {kAchieve, 0, 1}}},
        {.id = 2,
         .level = 11,
         .targets = {{kMission, 1, 1}, {kMission, 9, 1}, {7, 8, 1}, {kCollect, 4001, 0}}},
        {.id = 3, .helper = 6},
    });
    // Four counters for five targets: the fifth is shown as 0/1.
    accept(1, {4, 1, 0, 1});
    EXPECT_EQ(content(1), "open\n收集 " + item +
                              " (4/10)\n收集 ITEM_4 (1/1)\n消灭 NULL (0/2)\n"
                              "任务 mission 2 (完成\n达成  (0/1)\n\n");
    EXPECT_EQ(content(2), "too early\n任务 mission 1 未完成)\n任务 MISSION_9 未完成)\n T_7_8 (0/1)\n\n");
    EXPECT_EQ(content(3), "story\n\nNULL 将加入队伍");
    // Mission 3 has no targets, so accepting it changes the text from the story straight to the
    // one for handing in.
    accept(3);
    EXPECT_EQ(content(3), "done\n\nNULL 将加入队伍");
    EXPECT_EQ(manager.getContentWithStatus(manager.getMission(2), TAVMissionManager::Done),
              manager.getContentWithStatus(manager.getMission(2), 6));
    EXPECT_EQ(content(9), "");
}

TEST_F(TAVMissionManagerTest, KnowsTheWayToEach) {
    play({
        {.id = 1, .startNPCs = {5}},
        {.id = 2, .level = 11, .startNPCs = {6}},
        {.id = 3,
         .completeNPCs = {7},
         .targets =
             {{.map = 1, .npc = 8}, {.map = 0, .npc = 9}, {.map = 2, .npc = 10}, {.map = 3, .npc = 10}}},
        {.id = 4, .targets = {{}}},
        {.id = 5, .needs = {kLevelTen, {1, 2, 9}}},
    });
    accept(3);
    accept(4);
    EXPECT_EQ(wayFor(1), "1:N_5@1001");
    // A level that is too low doesn't hide the way to the NPC who gives the mission.
    EXPECT_EQ(wayFor(2), "1:N_6@1001");
    EXPECT_EQ(wayFor(3), "2:N_8@1");
    // Four targets are open but two remain: NPC 9 has map 0 and is left out, and NPC 10 is named
    // twice. That leaves 8 and 10.
    EXPECT_EQ(manager.getNotDoneTargetList(manager.getMission(3)).size(), 2u) << "once for each NPC";
    manager.addMissionTarget(3, 0, 1);
    // The second target is still open, but without a map it can't be a way, so the third one leads
    // on.
    EXPECT_EQ(wayFor(3), "2:N_10@2");
    for (const int target : {1, 2, 3}) manager.setMissionTarget(3, target, 1);
    // With nothing left to do, the way goes to the NPC who takes the mission back.
    EXPECT_EQ(wayFor(3), "3:N_7@1006");
    EXPECT_EQ(wayFor(4), "nowhere") << "nobody has to do with what is left";
    EXPECT_EQ(wayFor(5), "nowhere");
    EXPECT_EQ(wayFor(99), "nowhere");
    EXPECT_EQ(manager.getScheduleTarget()->missionID, 3);
}

TEST_F(TAVMissionManagerTest, LeadsNowhereWhenWhatComesFirstDoes) {
    play({{.id = 1, .targets = {{}}}, {.id = 100, .type = kMain, .startNPCs = {5}}});
    manager.setNextMission(100);
    EXPECT_EQ(manager.getScheduleTarget()->missionID, 100);
    accept(1);
    EXPECT_EQ(sought(), 1);
    // The target comes from the mission sought first and from no other. Mission 1 is begun and
    // names no NPC, so the result is null although 100 has a way.
    EXPECT_FALSE(manager.getScheduleTarget()) << "though the story would lead on";
}
