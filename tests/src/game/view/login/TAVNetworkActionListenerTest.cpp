#include "game/view/login/TAVNetworkActionListener.h"

#include "game/data/item/TAVBag.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/net/msg/TAVMsgMission.h"
#include "game/net/requests/DungeonRequests.h"
#include "game/net/requests/MissionRequests.h"
#include "game/net/requests/TravelRequests.h"
#include "game/view/battle/TAVBattleScene.h"
#include "game/view/dungeon/TAVDungeonLotteryPopupView.h"
#include "game/world/CNPC.h"
#include "game/world/FindPathMgr.h"
#include "game/world/mission/TAVMissionManager.h"
#include "tests/support/InTheGame.h"
#include "tests/support/RetryInterval.h"

namespace {

constexpr int32_t kForest = 1006;
constexpr int32_t kCave = 1;  // a dungeon there

/// The connection breaks when the server has done what it was asked for, and before the player hears of it.
class LostAnswers : public InTheGame {
protected:
    static void loseAnswersTo(const std::string& request, int requests = 1) {
        constexpr int kAttempts = 5;
        servers().order(services::Trouble::hungUp(), request, requests * kAttempts);
    }
    static bool isAsked() { return Screen::shows("重新连接"); }
    static void reconnect() {
        Screen::waitUntil(isAsked, "the question");
        Screen::press("重新连接");
    }
    static int countInBag(int32_t item) { return TAVBag::instance()->getItemCountFromBag(item); }

private:
    const RetryInterval m_interval{10};
};

}  // namespace

TEST_F(LostAnswers, LeaveNoMissionBehind) {
    constexpr int32_t kTea = 1, kHerb = 300006;
    const auto waitForStatus = [](int32_t wanted) {
        const auto isThere = [wanted] {
            return TAVMissionManager::instance()->getPlayerMissionStatus(kTea) == wanted;
        };
        Screen::waitUntil(isThere, "status " + std::to_string(wanted));
    };
    enter([](services::Player& player) { player.items.push_back({.slot = 24, .id = kHerb, .count = 3}); });
    loseAnswersTo("d=30:1:");
    MissionRequests::sendMission(TAVMsgMission::Accept, kTea);
    reconnect();
    waitForStatus(TAVMissionManager::CanBeHandedIn);

    loseAnswersTo("d=30:2:");
    MissionRequests::sendMission(TAVMsgMission::Complete, kTea);
    reconnect();
    waitForStatus(TAVMissionManager::Done);
    EXPECT_EQ(countInBag(kHerb), 0);
}

TEST_F(LostAnswers, LeaveNobodyOutsideADungeon) {
    enter([](services::Player& player) {
        player.level = 12;
        player.map = kForest;
    });
    loseAnswersTo("d=10:1:");
    TravelRequests::sendJumpDungeonIn(kCave);
    reconnect();
    Screen::waitUntil([] { return TAVMapInfo::isDungeonMap(CWorld::instance()->getMapID()); }, "the cave");
}

TEST_F(LostAnswers, EndASearchThatCanBeginAnew) {
    enter();
    FindPathMgr* search = FindPathMgr::instance();
    loseAnswersTo("d=26:");
    search->startFindPath(kForest, 20, 20);
    const TAVPlayer* before = &player();
    reconnect();
    Screen::waitUntil([before] { return &player() != before; }, "the news");
    EXPECT_FALSE(search->isFindPath());
    search->startFindPath(kForest, 20, 20);
    Screen::waitFor("开始寻路");
}

TEST_F(LostAnswers, BringWhatWasWonWhenTheWindowHasClosed) {
    constexpr int32_t kLastLevel = 3;
    enter([](services::Player& player) {
        player.level = 12;
        player.map = kForest;
        player.items.clear();
        player.dungeons = {{.dungeon = kCave, .level = kLastLevel}};
    });
    const auto countThings = [] { return TAVBag::instance()->getFreePosSize(); };
    const int before = countThings();
    CWorld::instance()->setRewardDungeonID(kCave);
    Screen::waitFor("副本通关");
    loseAnswersTo("d=34:1:");
    DungeonRequests::sendGetDungeonRewrad(kCave);
    reconnect();
    const TAVPlayer* shown = &player();
    engine::TestDriver::frames(60);
    EXPECT_EQ(&player(), shown) << "the window may hold parts of this record";
    Screen::foremost<TAVDungeonLotteryPopupView>()->onClose();
    Screen::waitUntil([&] { return countThings() < before; }, "what was won");
}

TEST_F(LostAnswers, KeepNobodyInAFightThatIsOver) {
    constexpr int32_t kMushroom = 261, kItsGroup = 61;
    constexpr int kMoreThanAllRounds = 100;
    enter([](services::Player& player) {
        player.level = 20;
        player.map = kForest;
    });
    const int before = player().get(TAVAttrID::Exp);
    CWorld::instance()->toMonsterBattle(kItsGroup,
                                        CWorld::instance()->getNPCList(kMushroom).front()->getNPCIndex());
    waitForScene<TAVBattleScene>("the fight");
    loseAnswersTo("d=18:", kMoreThanAllRounds);
    const auto isOver = [] {
        if (isAsked()) reconnect();
        engine::TestDriver::frame(0.1f);
        return runningScene<TAVWorldScene>() != nullptr;
    };
    Screen::waitUntil(isOver, "the map");
    EXPECT_GT(player().get(TAVAttrID::Exp), before);
}
