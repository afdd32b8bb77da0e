/*
 * Plays the main story as a player would: it asks the mission manager where to go, talks with the
 * NPC named there, and accepts or hands in the mission he speaks of. Talk runs an NPC's event tree
 * without any view and records what came up, while the requests go out as in the game. Missions
 * that want a fight take a shortcut: the test wins it in the talk, then enters again with the
 * counter filled. The second test starts near the end of the story and checks that the way doesn't
 * break off there.
 */
#include "game/net/msg/TAVMsgMission.h"
#include "game/net/requests/MissionRequests.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/condition/CModelChecker.h"
#include "game/world/event/QVEventSystem.h"
#include "game/world/event/QVEventSystemListener.h"
#include "game/world/event/node/QVBattleEvent.h"
#include "game/world/event/node/QVMissionEvent.h"
#include "game/world/event/node/QVMultiChoiceEvent.h"
#include "game/world/mission/TAVMission.h"
#include "game/world/mission/TAVMissionManager.h"
#include "game/world/mission/TAVMissionSchedule.h"
#include "game/world/mission/TargetData.h"
#include "game/world/npc/QVNPCData.h"
#include "game/world/npc/QVNPCManager.h"
#include "services/Player.h"
#include "tests/support/InTheGame.h"

using engine::Ref;

namespace {

/// Talks with an NPC until he speaks of a mission. With `AFight`, it takes the first answer, and wins the
/// fight.
class Talk : public QVEventSystemListener {
public:
    enum Wish { AMission, AFight };

    // The whole talk runs inside start(), which calls eventStarted() for the events on the way. It
    // has to finish there, because the story and the checker end with the constructor. Afterwards
    // the results can be read from mission and hasFought.
    explicit Talk(int32_t npc, Wish wish = AMission) : m_wish(wish) {
        const Ref<QVEventSystem> story = engine::adopt(new QVEventSystem);
        CModelChecker player(TAVMissionManager::instance()->getActivePlayer());
        story->setConditionChecker(&player);
        story->setListener(this);
        story->setEventNPCID(npc);
        story->setRootEvent(QVNPCManager::instance()->getNPCData(npc)->getGameEvent());
        story->start();
    }

    // Stays 0 when no mission comes up; if several do, the last one counts. The initial values are
    // set before the constructor's body runs, so they can't overwrite what the talk has found.
    int32_t mission = 0;
    bool hasFought = false;

private:
    void eventStarted(QVEventSystem* story, QVGameEvent* event) override {
        if (const auto* offer = dynamic_cast<QVMissionEvent*>(event)) mission = offer->getMissionID();
        if (auto* choice = dynamic_cast<QVMultiChoiceEvent*>(event)) choose(*choice);
        if (auto* battle = dynamic_cast<QVBattleEvent*>(event)) {
            hasFought = true;
            battle->setBattleResult(true);
        }
        // Must come last, since completing the event moves the story on: the answer and the
        // battle's result have to be set by then.
        story->completeEvent(event);
    }
    void eventEnded(QVEventSystem*) override {}

    void choose(QVMultiChoiceEvent& choice) const {
        constexpr int kNone = -1;
        int chosen = kNone;
        for (const auto& [option, text] : choice.getOptions()) {
            const bool isMission = choice.getOptionEvent(option)->getType() == QVGameEvent::Mission;
            // With AFight the option numbered 0 is taken, wherever it leads. Otherwise it is the
            // last option that leads straight to a mission, and kNone if there is none.
            if (m_wish == AFight ? option == 0 : isMission) chosen = option;
        }
        choice.setOptionWithIndex(chosen);
    }

    Wish m_wish;
};

bool isSame(const TargetData& one, const TargetData& other) {
    // The kind matters when one NPC both gives a mission and takes it back: mission and NPC stay
    // the same, and the kind alone shows that the story has moved on.
    return one.missionID == other.missionID && one.kind == other.kind && one.npcID == other.npcID;
}

}  // namespace

class MainStory : public InTheGame {
protected:
    /// For missions that want monsters beaten: wins the fight to which the way leads. False when it leads to
    /// something else.
    static bool winsWhereItLeads(const TargetData& way) {
        if (way.kind != TargetData::ToTarget) return false;
        // The first target speaks for the whole mission. Anything but a fight is left to the
        // caller, which then talks with the NPC as usual.
        const TAVMissionTarget* target =
            TAVMissionManager::instance()->getMission(way.missionID)->getTargetAtIndex(0);
        if (target->getType() != TAVMissionTarget::Defeat) return false;
        const Talk talk(way.npcID, Talk::AFight);
        EXPECT_TRUE(talk.hasFought) << way.npcName << " doesn't lead to the fight of " << way.missionID;
        const bool endsHere =
            TAVMissionManager::instance()->getMission(way.missionID)->canCompleteAtNPC(way.npcID);
        // Winning must not bring up a mission that ends with somebody else, so 0 is expected
        // there.
        EXPECT_EQ(talk.mission, endsHere ? way.missionID : 0) << "after the fight";
        // The win was set on the event in the talk, so the player's record is filled here instead.
        // The accepted missions are replaced by this one, with its first counter at the full
        // count.
        enter([&](services::Player& player) {
            player.nextMission = way.missionID;
            player.missions = {{.id = way.missionID, .counters = {target->getTargetCount(), 0, 0, 0}}};
        });
        return true;
    }
};

TEST_F(MainStory, IsPlayedByGoingWhereTheGameLeadsAndListening) {
    enter();
    TAVMissionManager* missions = TAVMissionManager::instance();
    const auto nextMission = [] { return CWorld::instance()->getMyPlayerData()->getNextMission(); };
    // A fatal failure inside a helper such as enter() returns from the helper alone, so the loop
    // has to ask for it or it could go on forever.
    while (nextMission() != 655 && !HasFatalFailure()) {
        const Ref<TargetData> way = missions->getScheduleTarget();
        ASSERT_TRUE(way) << "nothing leads on to " << nextMission();
        if (winsWhereItLeads(*way)) continue;
        SCOPED_TRACE(way->npcName + ", mission " + std::to_string(way->missionID));
        const int32_t mission = Talk(way->npcID).mission;
        ASSERT_NE(mission, 0) << "isn't spoken of";
        // Has to be read before the request, which changes the status. The check at the end of the
        // round still needs to know whether the mission was new.
        const bool isNew = missions->getPlayerMissionStatus(mission) == TAVMissionManager::Acceptable;
        MissionRequests::sendMission(isNew ? TAVMsgMission::Accept : TAVMsgMission::Complete, mission);
        Screen::waitUntil([&] { return !isSame(*way, *missions->getScheduleTarget()); }, "the next step");

        // Someone who gives a mission that ends elsewhere must not speak of it again once it is
        // accepted, or the player could hand it in on the spot.
        const bool endsElsewhere = !missions->getMission(mission)->canCompleteAtNPC(way->npcID);
        EXPECT_FALSE(isNew && endsElsewhere && Talk(way->npcID).mission == mission)
            << "could be handed in where it was given";
    }
    EXPECT_TRUE(missions->getScheduleTarget()) << "until the player is strong enough for the mine";
}

TEST_F(MainStory, AlwaysLeadsSomewhereWhenItIsTold) {
    constexpr int32_t kLast = 601;
    const TAVMissionManager* missions = TAVMissionManager::instance();
    const auto enterAtTheEnd = [](int32_t level, const std::vector<services::AcceptedMission>& accepted) {
        enter([&](services::Player& player) {
            player.level = level;
            player.nextMission = kLast;
            player.missions = accepted;
            // Side missions 1 to 10 count as done, so the schedule can't choose one of them in
            // place of the story.
            for (int32_t side = 1; side <= 10; side++) player.completedMissions.push_back(side);
        });
    };
    enterAtTheEnd(16, {});
    const Ref<TargetData> way = missions->getScheduleTarget();
    ASSERT_TRUE(way);
    EXPECT_EQ(way->missionID, kLast);
    EXPECT_EQ(Talk(way->npcID).mission, kLast);
    EXPECT_TRUE(TAVMissionSchedule::instance()->lists(kLast));

    enterAtTheEnd(30, {{.id = kLast, .counters = {1, 0, 0, 0}}});
    MissionRequests::sendMission(TAVMsgMission::Complete, kLast);
    // The last mission doesn't end as done: handing it in makes it acceptable again, and so there
    // is still a way to follow.
    Screen::waitUntil(
        [&] { return missions->getPlayerMissionStatus(kLast) == TAVMissionManager::Acceptable; },
        "the same again");
    EXPECT_TRUE(missions->getScheduleTarget());
}
