/*
 * Plays the main screen of the world from the outside: the tests enter the game, touch buttons or
 * call the panel, let frames pass and look at what is shown. Menus open with completed missions,
 * the signpost leads to the current target, and pages of the story, popups and lessons compete for
 * the screen. Much of the state sits in shared managers and in CWorld, so the order in which a
 * test sets flags, changes scenes and runs frames is part of what it checks.
 */
#include "game/view/world/PanelNewWorld.h"

#include "game/answers/push/TAVControlMapNPC.h"
#include "game/answers/push/TAVControlUpdatePlayerDungeon.h"
#include "game/data/config/CUserProfile.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/social/TAVTeam.h"
#include "game/net/requests/TravelRequests.h"
#include "game/view/dungeon/DungeonEnterView.h"
#include "game/view/forge/TAVForgeScene.h"
#include "game/view/player/TAVPlayerScene.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/team/PanelTeamHeadIcon.h"
#include "game/view/team/TAVTeamPopupView.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "game/view/widget/PlayedOnce.h"
#include "game/view/world/BlockLayer.h"
#include "game/view/world/OpenMenuID.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/view/world/TAVWorldView.h"
#include "game/view/world/WorldMenuOpenMgr.h"
#include "game/world/CModelMover.h"
#include "game/world/CNPC.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/FindPathMgr.h"
#include "game/world/TeamManager.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "game/world/event/TAVGameEventManager.h"
#include "game/world/mission/TargetData.h"
#include "platform/engine/base/Clock.h"
#include "platform/engine/draw/Sprite.h"
#include "services/Player.h"
#include "tests/support/InTheGame.h"

using engine::TestDriver;

namespace {

constexpr int kLock = 1000;  // and the menu: the button that says that it is closed
constexpr int kPlayer = 111, kBlessing = 203;
// Serves both as the point to tap and as the exact position by which the glow is recognised, so
// moving the signpost means changing it here for both.
constexpr engine::Point kSignpost{238, 74};

class MainScreen : public InTheGame {
protected:
    static PanelNewWorld* screen() {
        return runningScene<TAVWorldScene>()->getWorldView()->getPanelNewWorld();
    }
    // Looks only among the buttons that are shown and gives null when none has this tag. isOpen()
    // and hasDot() use the result at once, so they need a menu that is on screen.
    static engine::Button* button(int menu) {
        for (engine::Button* each : shown<engine::Button>(screen()))
            if (each->tag() == menu) return each;
        return nullptr;
    }
    static void pressSignpost() { TestDriver::tap(kSignpost.x, kSignpost.y); }
    static bool isOpen(int menu) { return button(menu)->isEnabled(); }
    // Recognises a dot by its look: a shown sprite 22 wide whose position lies within the button's
    // box. Both are compared without conversion, which holds as long as sprite and button share a
    // parent.
    static bool hasDot(int menu) {
        const engine::Button* owner = button(menu);
        for (const engine::Sprite* sprite : shown<engine::Sprite>(owner->parent()))
            if (owner->boundingBox().contains(sprite->position()) && sprite->contentSize().width == 22)
                return true;
        return false;
    }
    static void complete(int32_t mission) {
        CWorld::instance()->getMyPlayerData()->setMissionComplete(mission, true);
    }
    // Counts 60 frames to the second and adds one, so that something ending exactly at that time
    // is over: pass(1) runs 61 frames, and pass(0) still runs one.
    static void pass(float seconds) { TestDriver::frames(static_cast<int>(seconds * 60) + 1); }
    /// Comes back from another window, with the name of the village and a page of the story to play.
    static void comeToAPageOfTheStory() {
        TAVSceneManager::gotoPlayer();
        waitForScene<TAVPlayerScene>("another window");
        // The page is ordered while the other window is up, so the world scene finds it waiting
        // when it comes.
        CWorld::instance()->setHasPlayTownAni(false);
        CWorld::instance()->setSpecialMissionlAniID(216);
        CWorld::instance()->setIsSpecialMissionlAni(true);
        // The frames run one by one and stop as soon as the scene is there, so the caller can
        // still act in its first moments.
        TAVSceneManager::gotoWorld();
        while (!runningScene<TAVWorldScene>()) TestDriver::frame();
    }
    // The clock jumps seven seconds between two single frames. The first lets the screen take note
    // of what is open or closed now, the second lets it act on the time gone by, and no long run
    // of frames is needed.
    static bool isRemindedAfterAWhile() {
        constexpr int64_t kAWhile = 7000;
        pass(0);
        engine::Clock::advanceMillis(kAWhile);
        pass(0);
        return Screen::shows("点击进行寻路");
    }
};

}  // namespace

TEST_F(MainScreen, OpensMenusWithTheStory) {
    enter();
    EXPECT_FALSE(isOpen(OpenMenuID::Player));
    EXPECT_FALSE(isOpen(OpenMenuID::Pet));
    TestDriver::tap(button(OpenMenuID::Player));
    Screen::waitFor("主线任务完成后开放!");

    WorldMenuOpenMgr* menus = WorldMenuOpenMgr::instance();
    // This only marks the mission as done; the button stays closed until
    // openMenuWhenCompleteMission() has been called and the icon has arrived.
    complete(kPlayer);
    EXPECT_FALSE(menus->openMenuWhenCompleteMission(kPlayer + 1000)) << "opens nothing";
    EXPECT_TRUE(menus->openMenuWhenCompleteMission(kPlayer));
    Screen::waitFor("人物开放");
    // The flight is timed from both sides: after these 61 frames the menu must still be closed,
    // and 25 more must be enough to open it.
    pass(1);
    EXPECT_FALSE(isOpen(OpenMenuID::Player)) << "its icon is still on the way";
    pass(0.4f);
    EXPECT_TRUE(isOpen(OpenMenuID::Player));
    EXPECT_FALSE(isOpen(kLock + OpenMenuID::Player));
    EXPECT_FALSE(isOpen(OpenMenuID::Pet));
}

TEST_F(MainScreen, SlidesTheMenuInForWhatOpensThere) {
    enter();
    complete(kBlessing);
    WorldMenuOpenMgr::instance()->openMenuWhenCompleteMission(kBlessing);
    pass(1.4f);
    ASSERT_TRUE(isOpen(OpenMenuID::Blessing));
    const engine::Node* blessing = button(OpenMenuID::Blessing);
    // The button lies in a parent that slides, so its own position says nothing about where it is
    // on screen; it has to be converted first.
    EXPECT_EQ(blessing->parent()->toWorldSpace(blessing->position()), (engine::Point{120, 50}));
    TutorialMgr::instance()->endTutorial();  // which keeps it open
    screen()->setMenuStatus(false);
    pass(0.4f);
    // Asks for the parent's origin instead of the button's place, which shows that the menu as a
    // whole has slid out to the right.
    EXPECT_GT(blessing->parent()->toWorldSpace({0, 0}).x, 479);
}

TEST_F(MainScreen, ShowsNewsOnlyOnOpenMenus) {
    // The charm is in the bag from the start, so the first check fails if a closed menu shows its
    // dot as well.
    enter([](services::Player& player) { player.items = {{25, TAVGameCfg::ITEM_GOOD_LUCK_CHARM}}; });
    screen()->setMenuStatus(true);
    EXPECT_FALSE(hasDot(OpenMenuID::Blessing));
    complete(kBlessing);
    // The mission was marked without the opening animation, so the buttons have to be refreshed
    // before the tips are checked; the dot is looked for one frame later.
    screen()->refreshAllButtonStatus();
    WorldMenuTipsMgr::instance()->checkAllMenuTips();
    pass(0);
    EXPECT_TRUE(hasDot(OpenMenuID::Blessing));
}

TEST_F(MainScreen, LeavesTheMapWhatPressesNothing) {
    enter();
    const auto walks = [] { return !CWorld::instance()->getMyPlayer()->getMover()->isMoveDone(); };
    // A tap on a closed menu must not fall through to the map below. The second tap, on open
    // ground, proves that the map does make him walk, so the first result isn't empty.
    TestDriver::tap(button(OpenMenuID::Pet));
    pass(0.1f);
    EXPECT_FALSE(walks());
    TestDriver::tap(240, 330);
    pass(0.1f);
    EXPECT_TRUE(walks());
}

TEST_F(MainScreen, GivesTouchesBackAfterAPageOfTheStory) {
    constexpr int kDrawnPage = 216, kMissingPage = 9999;
    // Orders a page while the scene is already running; the one frame is enough for it to begin
    // and block touches.
    const auto play = [](int page) {
        CWorld::instance()->setSpecialMissionlAniID(page);
        CWorld::instance()->setIsSpecialMissionlAni(true);
        pass(0);
    };
    const auto canTouch = [] { return CWorld::instance()->getIsTouchable(); };
    enter();

    play(kDrawnPage);
    EXPECT_FALSE(canTouch());
    EXPECT_EQ(Screen::all<BlockLayer>().size(), 1u);
    // Replaces the scene while the page still plays. The page then never comes to its own end, so
    // touches must be given back when the scene goes.
    TAVSceneManager::gotoWorld();
    pass(0.1f);
    EXPECT_TRUE(canTouch()) << "the scene has gone in the middle of it";

    // A page that can't be drawn has no end to wait for either, and must leave neither the block
    // on touches nor its layer behind.
    play(kMissingPage);
    pass(0.1f);
    EXPECT_TRUE(canTouch()) << "there is no such page";
    EXPECT_TRUE(Screen::all<BlockLayer>().empty());
}

TEST_F(MainScreen, PlaysAPageOfTheStoryBeforeAnImpatientTouchOpensAWindow) {
    constexpr engine::Point kMapButton{357, 50};
    enter();
    comeToAPageOfTheStory();
    // Tapped right after the scene has come, with no further frame in between, to get ahead of the
    // page if that were possible.
    TestDriver::tap(kMapButton.x, kMapButton.y);
    pass(0.1f);
    EXPECT_TRUE(runningScene<TAVWorldScene>());
    // The one block layer shows that the page is playing, so the tap hasn't merely been lost.
    EXPECT_EQ(Screen::all<BlockLayer>().size(), 1u);
}

TEST_F(MainScreen, ShowsNothingOverAPageOfTheStory) {
    enter();
    comeToAPageOfTheStory();
    pass(0.1f);
    const std::vector<PlayedOnce*> animations = Screen::all<PlayedOnce>();
    ASSERT_EQ(animations.size(), 2u) << "the page, and the name of the village";
    // The last animation in the list counts as the topmost, and its position tells the page from
    // the name of the village.
    EXPECT_EQ(animations.back()->position(), (engine::Point{240, 400})) << "the page covers the name";
    EXPECT_FALSE(isRemindedAfterAWhile());
}

TEST_F(MainScreen, LetsNobodySpeakDuringAPageOfTheStory) {
    constexpr int kDrawnPage = 216, kGrandfather = 101;
    enter();
    CWorld* world = CWorld::instance();
    CNPC* grandfather = world->getNPCList(kGrandfather).front();
    // He is put on the player's own cell and made his target, so nothing but the page keeps him
    // from speaking.
    const engine::Point cell = world->getMyPlayer()->getGridPosition();
    grandfather->setPositionByGrid(static_cast<int>(cell.x), static_cast<int>(cell.y));
    world->getMyPlayer()->setTargetModel(grandfather);
    world->setSpecialMissionlAniID(kDrawnPage);
    world->setIsSpecialMissionlAni(true);
    const auto speaks = [] { return TAVGameEventManager::instance()->isEventStarted(); };
    pass(0.1f);
    EXPECT_FALSE(speaks());
    // Touches come back when the page ends. Waiting for that first and for the conversation
    // afterwards shows that it was put off and not dropped.
    Screen::waitUntil([=] { return world->getIsTouchable(); }, "the end of the page");
    Screen::waitUntil(speaks, "what he has to say");
}

TEST_F(MainScreen, SaysWhyItLeadsNowhere) {
    enter();
    EXPECT_TRUE(Screen::shows("穗安爷爷")) << "who begins the story";
    screen()->setTargetData(nullptr);
    pressSignpost();
    Screen::waitFor("没有目标");
    const auto target = engine::adopt(new TargetData);
    target->mapID = 1001;
    target->npcID = 101;
    screen()->setTargetData(target);
    // The team's id alone makes the player a follower here; no team with this number is registered
    // in this test. Setting it back to 0 frees him again.
    CWorld::instance()->getMyPlayer()->setTeamID(7);
    constexpr const char* kFollows = "组队时，队员不能寻路哦!";
    screen()->setAutoMove();
    Screen::waitFor(kFollows);
    EXPECT_FALSE(FindPathMgr::instance()->isFindPath());
    CWorld::instance()->getMyPlayer()->setTeamID(0);
    pressSignpost();
    EXPECT_TRUE(FindPathMgr::instance()->isFindPath());
}

TEST_F(MainScreen, LeadsPastGuardsWhomAFriendHasBeaten) {
    constexpr int32_t kCave = 1;
    constexpr int32_t kGuard = 10111, kBoss = 10101, kWayOn = 10001;
    // Gives 0 while there is no target, so it can be asked again and again before the cave has set
    // one.
    const auto target = [] { return screen()->getTargetData() ? screen()->getTargetData()->npcID : 0; };
    enter([](services::Player& player) {
        player.level = 20;
        player.map = 1006;
        player.x = 10;
        player.y = 22;
    });
    TravelRequests::sendJumpDungeonIn(kCave);
    Screen::waitUntil([&] { return target() == kGuard; }, "the cave");

    // The answers are filled in by hand and executed as if the server had sent them, without a
    // fight by this player. Taking away the guard at index 0 moves the target from 10111 to 10101.
    TAVControlMapNPC beaten;
    beaten.m_index = 0;
    beaten.execute();
    EXPECT_EQ(target(), kBoss);
    // The progress for this cave, now at level 1, moves the target once more, from the boss to
    // 10001.
    TAVControlUpdatePlayerDungeon progress;
    progress.m_dungeon = engine::adopt(new TAVPlayerDungeon);
    progress.m_dungeon->m_dungeonId = kCave;
    progress.m_dungeon->m_level = 1;
    progress.execute();
    EXPECT_EQ(target(), kWayOn);
}

TEST_F(MainScreen, StillLeadsToTheTargetAfterAWindow) {
    constexpr int kMayor = 301;
    enter([](services::Player& player) { player.map = 1009; });
    // The player's menu has to be open, or the tap on it further down would not lead to another
    // scene.
    complete(kPlayer);
    screen()->refreshAllButtonStatus();
    const auto target = engine::adopt(new TargetData);
    target->mapID = 1009;
    target->npcID = kMayor;
    const auto lead = [&] {
        screen()->setTargetData(target);
        screen()->setAutoMove();
        pass(0.1f);
    };
    const auto walks = [] { return !CWorld::instance()->getMyPlayer()->getMover()->isMoveDone(); };
    // No sprite can be asked for by name here, so the glow is any shown sprite that sits exactly
    // on the signpost's point.
    const auto glows = [] {
        return std::ranges::any_of(shown<engine::Sprite>(screen()), [](const engine::Sprite* sprite) {
            return sprite->position() == kSignpost;
        });
    };
    lead();
    EXPECT_TRUE(walks() && glows());
    // The forge and the player's window differ on purpose: after the first he is still walking and
    // the signpost glows, after the second both must have stopped.
    TAVSceneManager::gotoForge();
    waitForScene<TAVForgeScene>("a window that lets him walk on");
    TAVSceneManager::gotoWorld();
    waitForScene<TAVWorldScene>("the way back");
    pass(0.1f);
    EXPECT_TRUE(walks() && glows());

    TestDriver::tap(button(OpenMenuID::Player));
    waitForScene<TAVPlayerScene>("a window that stops him");
    TAVSceneManager::gotoWorld();
    waitForScene<TAVWorldScene>("the way back");
    pass(0.1f);
    EXPECT_FALSE(walks() || glows());
    // The same target is given again, to show that the stop has not made it useless: he sets off
    // and the signpost glows as before.
    lead();
    EXPECT_TRUE(walks() && glows());
}

TEST_F(MainScreen, ShowsTheWayToExperienceWhenTheNextMissionIsTooHard) {
    constexpr int32_t kStones = 655;  // from level 15 on
    // One level short of the 15 that the mission needs, so the signpost asks a question instead of
    // leading straight to the target.
    enter([](services::Player& player) { player.level = 14; });
    const auto target = engine::adopt(new TargetData);
    target->mapID = 1001;
    target->npcID = 101;
    target->missionID = kStones;
    screen()->setTargetData(target);
    // The round in a team comes first because it starts no way. After the other round a way is
    // being followed, and the check before the button is pressed could fail.
    for (const bool joinsATeam : {true, false}) {
        screen()->setAutoMove();
        Screen::waitForPart("需要等级：15");
        EXPECT_FALSE(FindPathMgr::instance()->isFindPath());
        // The team is joined only when the question is already on screen, so the answer to it has
        // to look at the team anew.
        CWorld::instance()->getMyPlayer()->setTeamID(joinsATeam ? 7 : 0);
        Screen::press("确定");
        EXPECT_EQ(FindPathMgr::instance()->isFindPath(), !joinsATeam) << "who follows a leader stays";
        CWorld::instance()->getMyPlayer()->setTeamID(0);
    }
}

TEST_F(MainScreen, RemindsOfTheWayWhileNothingIsOpen) {
    const auto scene = [] { return runningScene<TAVWorldScene>(); };
    enter();
    TutorialMgr::instance()->setHintEnabled(true);

    const std::pair<const char*, std::function<void()>> windows[] = {
        {"letters and friends", [&] { scene()->showMailView(); }},
        {"the team", [&] { scene()->addChild(TAVTeamPopupView::create()); }},
        {"a dungeon's entrance", [&] { scene()->addChild(DungeonEnterView::create()); }},
    };
    for (const auto& [name, open] : windows) {
        open();
        EXPECT_FALSE(isRemindedAfterAWhile()) << name << " covers what it points at";
        // Each window is closed before the next one opens; otherwise a leftover could hold back
        // the hint in place of the one being tested.
        Screen::all<TAVBasePopupView>().front()->onClose();
    }
    // The counterpart to the loop: the same wait does bring the hint once nothing is open, so the
    // windows were what held it back.
    EXPECT_TRUE(isRemindedAfterAWhile());
}

TEST_F(MainScreen, TeachesWhenNothingElseIsOpen) {
    constexpr const char* kLesson = "恭喜你获得宠物蛋，点击打开人物界面打开背包";
    const auto open = [] { runningScene<TAVWorldScene>()->addChild(TAVTeamPopupView::create()); };
    const auto close = [] {
        Screen::all<TAVBasePopupView>().front()->onClose();
        pass(0.1f);
    };
    enter();
    // What is stored is cleared first and loaded afterwards, so the manager starts without lessons
    // already done.
    CUserProfile::instance()->resetTutorial();
    TutorialMgr::instance()->loadTutorialDoneData();
    complete(kPlayer);
    WorldMenuOpenMgr::instance()->openMenuWhenCompleteMission(kPlayer);
    // After 61 frames the icon is still on its way, so the window opens before the lesson can
    // begin and is in front when it falls due.
    pass(1);
    open();
    pass(1);
    EXPECT_FALSE(Screen::shows(kLesson)) << "the window is in its way";
    close();
    EXPECT_TRUE(Screen::shows(kLesson));
    open();
    pass(0.1f);
    EXPECT_FALSE(Screen::shows(kLesson)) << "a window has come";
    close();
    EXPECT_TRUE(Screen::shows(kLesson));
    pass(0.5f);
    TestDriver::tap(button(OpenMenuID::Player));
    waitForScene<TAVPlayerScene>("what it shows");
    EXPECT_TRUE(TutorialMgr::instance()->isTutorialDone(TutorialData::UsePetEgg1));
}

TEST_F(MainScreen, ShowsTheLeaderOfTheTeamFirst) {
    enter();
    const auto team = engine::adopt(new TAVTeam);
    team->id = 7;
    // The levels double as ids to tell the members apart, except for level 1, which stands for the
    // player himself and takes his real id.
    for (const int16_t level : {1, 20, 30, 40}) {
        const auto member = engine::adopt(new TAVMember);
        member->playerId = level == 1 ? CWorld::instance()->getMyModelID() : level;
        member->level = level;
        member->job = 1;
        member->setLeader(level == 30);
        team->members.push_back(member);
    }
    // The team is registered before the player gets its number, and the panel is refreshed last,
    // when it can find both.
    TeamManager::instance()->addTeam(team);
    CWorld::instance()->getMyPlayer()->setTeamID(team->id);
    screen()->updateTeamInfo();
    std::vector<std::string> levels;
    for (PanelTeamHeadIcon* head : shown<PanelTeamHeadIcon>(screen()))
        levels.push_back(shownTexts(head).front());
    // The player has no head of his own here. The leader moves to the front and the others keep
    // their order: 1, 20, 30, 40 becomes 30, 20, 40.
    EXPECT_EQ(levels, (std::vector<std::string>{"LV30", "LV20", "LV40"}));
}
