/*
 * Starts fights on the map or from pushed messages and follows them through the battle scene,
 * mostly until the map is back. A test first enters the game with a prepared player, then calls
 * attack() or receiveFight(), or lets monsters touch the player. From there game time moves in
 * frames, driven by playUntil() or by the waiting helpers, until something shows or a scene
 * changes. The battle lives in singletons shared by scenes and tests, so the checks read it there,
 * in the player's data or on the screen.
 */
#include "game/view/battle/TAVBattleScene.h"

#include "game/answers/push/TAVControlBattleAnim.h"
#include "game/answers/push/TAVControlBattleNextGroup.h"
#include "game/answers/push/TAVControlBattleStart.h"
#include "game/answers/push/TAVControlLogout.h"
#include "game/answers/response/TAVResponseBattlePlan.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleHistory.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/world/TAVPlayerMission.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/CNPC.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "platform/engine/testing/LogCapture.h"
#include "services/Player.h"
#include "tests/support/Fighters.h"
#include "tests/support/InTheGame.h"

namespace {

constexpr int32_t kForest = 1006;
constexpr int32_t kMushroom = 261, kItsGroup = 61;

/// Against monsters, with the real servers.
class Fights : public InTheGame {
protected:
    // The history is a singleton and outlives the test, so what one fight leaves in it would still
    // be there for the next.
    ~Fights() override { TAVBattleHistory::instance()->clear(); }

    // Takes the first NPC with this id on the current map, because a fight is asked for by group
    // and by the index of one NPC. The player must therefore be on a map where it stands. A failed
    // ASSERT leaves this function alone, and the test goes on behind the call.
    static void attack(int32_t npc, int32_t group) {
        const std::vector<CNPC*> npcs = CWorld::instance()->getNPCList(npc);
        ASSERT_FALSE(npcs.empty());
        CWorld::instance()->toMonsterBattle(group, npcs.front()->getNPCIndex());
        waitForScene<TAVBattleScene>("the fight");
    }

    /// As the server pushes it, against one monster.
    static void receiveFight() {
        // Model 15 is the player himself and model 4 the monster, here with id 801. Blows and
        // lookups use the first number, so a later wave can put another monster in place 4.
        TAVControlBattleStart start;
        start.battleData = engine::adopt(new TAVBattleData);
        start.battleData->addModel(fighter(15, player().m_id, TAVBattleModel::Player));
        start.battleData->addModel(fighter(4, 801));
        start.execute();
    }

    /// Tenths of a second go by until it happens.
    static void playUntil(const std::function<bool()>& hasHappened) {
        // 3000 frames of 0.1 s are 300 seconds of game time, and at least 3 real seconds with the
        // sleep below. The condition is asked before each frame, so one that already holds costs
        // none.
        constexpr int kTooLong = 3000;
        constexpr float kStep = 0.1f;
        int frames = 0;
        for (; !hasHappened() && frames < kTooLong; ++frames) {
            engine::TestDriver::frame(kStep);
            std::this_thread::sleep_for(std::chrono::milliseconds(1));  // the servers need some, too
        }
        ASSERT_LT(frames, kTooLong) << "there is:\n" << Screen::texts();
    }
    static bool isOnTheMap() { return runningScene<TAVWorldScene>() != nullptr; }
};

}  // namespace

TEST_F(Fights, LeadBackToTheMapWithWhatWasWon) {
    enter([](services::Player& player) {
        player.level = 12;
        player.map = kForest;
    });
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    const int before = player->get(TAVAttrID::Exp);
    attack(kMushroom, kItsGroup);
    playUntil([] { return Screen::shows("确定"); });
    // Both fighters on his side need an order before the round can start, so the button comes back
    // once after the first press and is gone after the second.
    for (const char* who : {"the player", "his pet"}) {
        SCOPED_TRACE(who);
        Screen::press("确定");
    }
    EXPECT_FALSE(Screen::shows("确定")) << "the round plays";
    // The first round may already decide the fight. Then the map is back, and the last playUntil()
    // ends at once.
    playUntil([] { return Screen::shows("确定") || isOnTheMap(); });
    engine::TestDriver::tap(240, 220);  // the automatic mode
    playUntil(isOnTheMap);
    EXPECT_GT(player->get(TAVAttrID::Exp), before);
}

TEST_F(Fights, HaveCountedWhenThePlayerIsBack) {
    constexpr int32_t kThreeMushrooms = 650;  // two stand here
    constexpr int kTriple = 3;
    enter([](services::Player& player) {
        player.level = 12;
        player.map = kForest;
        player.missions = {{.id = kThreeMushrooms}};
    });
    // Set before the fight begins, so that no round waits for a press.
    TAVBattleHistory::instance()->setAuto(true);
    TAVBattleHistory::instance()->setSpeed(kTriple);
    attack(kMushroom, kItsGroup);
    playUntil([] { return Screen::showsPart("2/3"); });
    // The text may come up before or after the map does. The player's own data has to agree with
    // it once he is back.
    playUntil(isOnTheMap);
    EXPECT_EQ(player().getMission(kThreeMushrooms)->getTarget(0), 2);
}

TEST_F(Fights, GoOnInTheirOrderAfterACall) {
    constexpr int32_t kSkill = 101, kRest = 3;
    enter([](services::Player& player) { player.map = kForest; });
    // A round comes as two messages: the reply to the plan names the skill that has to rest, then
    // the animation brings the deed and the number of the round to follow.
    const auto play = [](int nextRound, const QVAnimPlan::Plan& deed, int32_t skill) {
        TAVResponseBattlePlan rests;
        rests.playerSkillCD = skill;
        rests.execute();
        TAVControlBattleAnim round;
        round.m_nextRound = static_cast<uint8_t>(nextRound);
        round.animList = {deed};
        round.execute();
    };
    // All that has come meanwhile, with one reply
    receiveFight();
    play(1, blow(15, 4, -100), kSkill);
    TAVControlBattleNextGroup wave;
    wave.modelList = {fighter(4, 802)};
    wave.execute();
    // This blow is meant for the monster of the new wave, which keeps 100 - 30 = 70. Were the wave
    // put in place after both blows, it would still have 100; before both, it would have taken
    // 130.
    play(2, blow(15, 4, -30), 0);

    // No frame has run since the fight came, so the messages were queued up before the scene could
    // play one.
    playUntil([] { return Screen::shows("第 3 回合 "); });
    const CBattleModel* next = TAVBattle::instance()->getModel(4);
    EXPECT_EQ(next->getID(), 802);
    EXPECT_EQ(next->getHP(), 70);
    const CBattleModel* own = TAVBattle::instance()->getModel(15);
    EXPECT_EQ(own->getSkillCDLeftCount(kSkill, kRest, 2), 2) << "used in the first round";
}

TEST_F(Fights, BeginWhileThePlayerLeavesTheLastOne) {
    enter([](services::Player& player) { player.map = kForest; });
    receiveFight();
    waitForScene<TAVBattleScene>("the first fight");
    // A weak pointer doesn't keep the scene alive and turns false with its end. The type alone
    // couldn't tell the first battle from the second.
    const engine::Weak<TAVBattleScene> first = runningScene<TAVBattleScene>();

    TAVActionManager::instance()->addAction(TAVActionType::WorldUpdated);  // leads back to the map
    // Comes while the way back to the map is queued but before a frame has carried it out.
    receiveFight();
    Screen::waitUntil([&] { return !first; }, "the end of the first fight");
    waitForScene<TAVBattleScene>("the second fight");
    // A step back to the map that is left over from the first fight would replace the second one
    // in these frames.
    engine::TestDriver::frames(3);
    EXPECT_TRUE(runningScene<TAVBattleScene>());
}

TEST_F(Fights, ComeOneAtATimeHoweverManyStandAround) {
    enter([](services::Player& player) { player.map = kForest; });
    CPlayer* player = CWorld::instance()->getMyPlayer();
    const engine::Point cell = player->getGridPosition();
    // Held still on the player's own cell, the three could each start a fight in the same moment.
    for (const int32_t id : {261, 262, 263}) {
        CNPC* npc = CWorld::instance()->getNPCList(id).front();
        npc->setCanMove(false);
        npc->setPositionByGrid(static_cast<int>(cell.x), static_cast<int>(cell.y));
    }
    const engine::LogCapture log;
    const auto count = [&](const std::string& text) {
        return std::ranges::count_if(log.texts(),
                                     [&](const std::string& line) { return line.starts_with(text); });
    };
    waitForScene<TAVBattleScene>("the fight");
    EXPECT_EQ(count("Battle triggered"), 1);
}
