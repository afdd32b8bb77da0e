/*
 * Checks the dungeon entrance first with views alone and then in the running game. In the first
 * part progress, energy and VIP level are written into the player before or while the window is
 * open, and asked() tells which actions the touches have led to. In the second part the entrance
 * is opened by an action or by talking to an NPC, with the server's player behind it. The same
 * page also appears inside other windows, where it leads to the dungeon instead of entering it.
 */
#include "game/view/dungeon/DungeonEnterView.h"

#include <gmock/gmock.h>

#include "game/data/TAVActionType.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/world/TAVDungeon.h"
#include "game/view/dungeon/PanelCellDungeonList.h"
#include "game/view/dungeon/PanelDungeonBase.h"
#include "game/view/story/ShowDungeonEnterViewAction.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/CNPC.h"
#include "game/world/event/TAVGameEventManager.h"
#include "services/Player.h"
#include "tests/support/DungeonProgress.h"
#include "tests/support/DungeonViews.h"
#include "tests/support/InTheGame.h"
#include "tests/support/TeamOf.h"

using engine::TestDriver;
using testing::ElementsAre;
using testing::IsEmpty;
using testing::Pair;

namespace {

using DungeonEntrance = DungeonViews;
class DungeonEntranceInTheGame : public InTheGame {
protected:
    static constexpr int32_t kCave = 1, kTower = 2;
};

}  // namespace

TEST_F(DungeonEntrance, OffersWhatCanBeDone) {
    constexpr int8_t kVipWhoMaySweep = 3;
    player->m_vipLevel = kVipWhoMaySweep;
    // With three of three tries used, the tower offers to sell one; a bought try opens it again. A
    // finished tower offers its reward before more tries, and once that is taken it can be entered
    // anew. The cave has no limit, so even 100 tries don't close it.
    const struct {
        DungeonProgress progress;
        const char* tries;
        std::vector<std::string> buttons;
    } cases[] = {
        {{.id = kTower}, "0/3", {"进入副本"}},
        {{.id = kTower, .tries = 3}, "3/3", {"购买次数"}},
        {{.id = kTower, .tries = 3, .bought = 1}, "3/3(+1)", {"进入副本"}},
        {{.id = kTower, .level = 3, .tries = 3}, "3/3", {"领取奖励"}},
        {{.id = kTower, .level = 3, .isRewardTaken = true}, "0/3", {"进入副本"}},
        {{.id = kCave, .tries = 100}, "不限", {"扫荡", "进入副本"}},
    };
    // Of the two dungeons only the cave is listed here, and only its row expects the sweep button.
    player->m_sweepDungeonList.push_back(kCave);
    for (const auto& each : cases) {
        SCOPED_TRACE(each.tries + each.buttons.back());
        each.progress.addTo(*player);
        DungeonEnterView* entrance = open(DungeonEnterView::create());
        // The cave stands under the trials and the tower under the story, so the right tab must be
        // open before the texts are read.
        Screen::press(each.progress.id == kCave ? "试炼" : "剧情");
        EXPECT_TRUE(Screen::shows(each.tries)) << Screen::texts();
        std::vector<std::string> buttons;
        // The titles are asked for in this order, which the expected lists have to keep.
        for (const char* title : {"扫荡", "前往", "进入副本", "领取奖励", "购买次数"})
            if (Screen::shows(title)) buttons.emplace_back(title);
        EXPECT_EQ(buttons, each.buttons);
        // An entrance left open would add its own buttons to the next case.
        entrance->removeFromParent();
    }
}

TEST_F(DungeonEntrance, OpensWithTheTrials) {
    open(DungeonEnterView::create());
    EXPECT_TRUE(Screen::shows("蘑菇洞")) << Screen::texts();
    // Clears the first entrance away, or its cave would still be found on the screen.
    scene->removeAllChildren();

    constexpr int64_t kTown = 1009;
    arrive(kTown);
    open(DungeonEnterView::create());
    EXPECT_TRUE(Screen::shows("试炼"));
    EXPECT_FALSE(Screen::showsPart("恢复"))
        << "the mine is for higher levels, so there is nothing to tell of";
}

TEST_F(DungeonEntrance, CountsRegainedEnergy) {
    const int32_t cost = TAVGameDB::instance()->getDungeon(kCave)->reqEnergy;
    player->m_level = 5;
    // One interval has passed since the base time, which earns one point: cost - 2 becomes cost -
    // 1, still one short. Below, cost - 1 becomes exactly cost, which is enough.
    player->m_energy = cost - 2;
    player->m_energyBaseTime -= TAVGameCfg::ENERGY_UPDATE_INTERVAL;
    open(DungeonEnterView::create());
    Screen::press("进入副本");
    // The entrance closes with the press even though the player is turned away and nothing is
    // asked of the server.
    EXPECT_FALSE(isOpen<DungeonEnterView>());
    EXPECT_THAT(asked(), IsEmpty());
    Screen::waitFor("活力不足！");

    player->m_energy = cost - 1;
    open(DungeonEnterView::create());
    EXPECT_TRUE(Screen::shows(std::to_string(cost) + "/80")) << Screen::texts();
    Screen::press("进入副本");
    EXPECT_THAT(asked(), ElementsAre(Pair(int{TAVActionType::EnterDungeon}, kCave)));
}

TEST_F(DungeonEntrance, SellsEnergyAndTries) {
    constexpr int8_t kVip = 3;  // may buy energy four times, and one try
    player->m_vipLevel = kVip;
    DungeonProgress{.id = kTower, .tries = 3}.addTo(*player);
    open(DungeonEnterView::create());
    Screen::press("剧情");
    Screen::press("恢复");
    Screen::waitFor("每天第1次恢复活力免费，是否免费恢复满活力?");
    // Taking the offer back must not send anything, not even when it's free.
    Screen::press("取消");
    EXPECT_THAT(asked(), IsEmpty());
    // The first time is free, while the fourth costs 100 diamonds. With four used, VIP 3 has
    // reached the limit.
    player->m_buyEnergyCount = 3;
    Screen::press("恢复");
    Screen::waitFor("花费100钻石恢复满活力?");
    Screen::press("确定");
    EXPECT_THAT(asked(), ElementsAre(Pair(int{TAVActionType::BuyEnergy}, 0)));
    player->m_buyEnergyCount = 4;
    Screen::press("恢复");
    Screen::waitFor("已经达到最大购买次数");
    // The count still stands at its limit, so this message shows that full energy is looked at
    // before the number of purchases.
    player->m_energy = TAVGameCfg::MAX_ENERGY;
    Screen::press("恢复");
    Screen::waitFor("活力已经是满的了");

    Screen::press("购买次数");
    Screen::waitFor("花费50钻石购买1次挑战次数?");
    Screen::press("确定");
    // The earlier purchase is no longer in the list: asked() gives what has come since it was last
    // called.
    EXPECT_THAT(asked(), ElementsAre(Pair(int{TAVActionType::BuyChallenges}, kTower)));
}

TEST_F(DungeonEntrance, IsReachedFromElsewhereButNotByFollowers) {
    // Builds the page as another window holds it, where the button leads the way. Pressing it
    // closes that window whether or not the player may walk.
    const auto press = [&] {
        auto* popup = open(TAVBasePopupView::createView(PopupType::Large, !TAVBasePopupView::HAS_TAB,
                                                        !TAVBasePopupView::HAS_MONEY_BAR));
        PanelDungeonBase* page = PanelDungeonBase::createView();
        page->initDungeonList({TAVGameDB::instance()->getDungeon(kCave)}, PanelDungeonBase::Elsewhere);
        popup->getContentLayer()->addChild(page);
        Screen::press("前往");
        EXPECT_FALSE(isOpen<PanelDungeonBase>());
    };
    press();
    // Where the path leads isn't fixed here, only that one is asked for.
    EXPECT_THAT(asked(), ElementsAre(Pair(int{TAVActionType::FindPathStarted}, testing::_)));

    player->m_teamID = 1;
    // Somebody else comes first in the team, so the player is a follower, and followers can't walk
    // by themselves.
    arrive(kForest, {teamOf(player->m_teamID, {kOwnID + 1, kOwnID})});
    press();
    EXPECT_THAT(asked(), IsEmpty());
    Screen::waitFor("组队中，跟随的队员不能移动!");
}

TEST_F(DungeonEntrance, TellsOfTheDungeonThatIsPressed) {
    auto* popup = open(TAVBasePopupView::create());
    PanelDungeonBase* page = PanelDungeonBase::createView();
    TAVGameDB* tables = TAVGameDB::instance();
    page->initDungeonList({tables->getDungeon(kCave), tables->getDungeon(kMine)},
                          PanelDungeonBase::Elsewhere);
    popup->addChild(page);
    // Writes one sign for each row, x for a highlighted one, so that a single comparison also
    // shows when two rows or none are marked.
    const auto highlighted = [&] {
        std::string rows;
        for (const auto* row : shown<PanelCellDungeonList>(page))
            rows += shown<engine::Button>(row).front()->isHighlighted() ? "x" : "-";
        return rows;
    };
    // The first row is chosen without a touch, and a frame passes before its mark is checked.
    TestDriver::frame();
    EXPECT_EQ(highlighted(), "x-");
    Screen::press("旧矿道");
    EXPECT_EQ(page->getSelectedDungeon()->id, kMine);
    EXPECT_EQ(highlighted(), "-x");
}

TEST_F(DungeonEntranceInTheGame, FollowsWhatTheServerTells) {
    enter([](services::Player& player) {
        player.level = 12;
        player.map = 1006;
    });
    TAVActionManager::instance()->addAction(new ShowDungeonEnterViewAction(kTower));
    Screen::waitFor("副本入口");
    Screen::press("剧情");
    Screen::waitFor("0/3");
    // Changes the player's data under the open entrance, which still shows 0/3 until the scene is
    // told to refresh it.
    DungeonProgress{.id = kTower, .tries = 1}.addTo(*CWorld::instance()->getMyPlayerData());
    runningScene<TAVWorldScene>()->refreshDungeonView();
    EXPECT_TRUE(Screen::shows("1/3")) << Screen::texts();
}

TEST_F(DungeonEntranceInTheGame, OpensWhereAMissionLeads) {
    enter([](services::Player& player) {
        player.level = 12;
        player.map = 1006;
        player.missions = {{.id = 7}};
    });
    // The action names the cave, but the mission that the player has decides what is opened.
    TAVActionManager::instance()->addAction(new ShowDungeonEnterViewAction(kCave));
    Screen::waitFor("副本入口");
    EXPECT_TRUE(Screen::shows("闹脾气的钟楼")) << "and not the trials";
    Screen::picture("dungeon-entrance-mission");
}

TEST_F(DungeonEntranceInTheGame, OpensWhereTheDoorkeeperStands) {
    constexpr int32_t kForest = 1006, kTown = 1009;
    // Whoever is asked in the forest, and in whichever of these missions, the mushroom cave comes
    // up; in the town it's the old mine.
    const struct {
        int32_t map, doorkeeper, mission;
        const char* answer;
        const char* trial;
    } cases[] = {
        {kForest, 202, 655, "进洞", "蘑菇洞"},
        {kForest, 203, 151, "去副本看看", "蘑菇洞"},  // before the tower
        {kForest, 203, 202, "去副本看看", "蘑菇洞"},
        {kTown, 307, 601, "去副本看看", "旧矿道"},  // before the festival, which isn't a trial
        {kTown, 308, 601, "去副本看看", "旧矿道"},
    };
    for (const auto& each : cases) {
        SCOPED_TRACE(std::to_string(each.doorkeeper) + " during " + std::to_string(each.mission));
        enter([&](services::Player& player) {
            // Has to be high enough for the old mine, which a beginner isn't shown.
            player.level = 30;
            player.map = each.map;
            player.nextMission = each.mission;
            player.missions = {{.id = each.mission}};
        });
        // Starts the talk as if the player had walked up to the NPC.
        TAVGameEventManager::instance()->triggerEvent(
            CWorld::instance()->getNPCList(each.doorkeeper).front());
        // Looks before it taps, so that the tap that leads through the talk doesn't land on the
        // question itself.
        const auto listen = [&] {
            if (Screen::shows(each.answer)) return true;
            TestDriver::tap(240, 200);
            return false;
        };
        Screen::waitUntil(listen, "the question");
        // A failed wait leaves only waitUntil(), and without the question there is no answer to
        // press.
        if (HasFatalFailure()) return;
        Screen::press(each.answer);
        Screen::waitFor("副本入口");
        EXPECT_TRUE(Screen::shows(each.trial)) << Screen::texts();
    }
}
