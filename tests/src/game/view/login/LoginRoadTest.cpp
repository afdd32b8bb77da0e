/*
 * Walks from the title into the world and back against servers that the fixture owns, by pressing
 * shown texts and waiting for what comes next. The constructor points the client at these servers
 * and at a temporary folder, clears what it remembers and only then goes to the login scene. Tests
 * order trouble from the servers, restart them or change the answers of the Java side, and see
 * where the player ends up. Login, profile and world are singletons, so they are cleared before
 * and after each test.
 */
#include <gmock/gmock.h>

#include <optional>

#include "devtools/unitTest/MassUnitTest.h"
#include "game/TAVSetup.h"
#include "game/answers/push/TAVControlLogout.h"
#include "game/data/config/CUserProfile.h"
#include "game/data/config/TAVConfig.h"
#include "game/data/login/TAVRegion.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/TAVNetwork.h"
#include "game/net/login/CLoginContext.h"
#include "game/net/requests/LoginRequests.h"
#include "game/view/login/PanelTitle.h"
#include "game/view/login/SDKHelper.h"
#include "game/view/login/TAVLoginScene.h"
#include "game/view/popup/ClosePopMgr.h"
#include "game/view/scene/RunningScene.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/control/EditBox.h"
#include "platform/engine/input/KeyListener.h"
#include "platform/engine/phone/JavaSide.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "services/Services.h"
#include "tests/PackedWorld.h"
#include "tests/support/OpenWorld.h"
#include "tests/support/RetryInterval.h"
#include "tests/support/Screen.h"
#include "tests/support/TemporaryFolder.h"

using engine::Director;
using engine::TestDriver;
using services::Services;
using services::Trouble;

namespace {

/// A player at the title, with servers that answer.
class LoginRoad : public testing::Test {
protected:
    LoginRoad() {
        openPackedWorld();
        engine::JavaSide::start();
        // With this answer the player types his account into the game's own dialog. The test for
        // the platform's account sets it to false.
        engine::JavaSide::setAnswer("isLocal", "true");
        // Address and folders have to be in place before gotoLogin(), because the title asks for
        // the regions by itself.
        TAVConfig::REGION_URL = servers->regionUrl();
        engine::Files::setWritableFolder(folder.path("tav"));
        TAVConfig::WORK_FULLPATH = folder.path("tav/vind/");
        forgetEverything();
        TestDriver::start();
        TAVSetup::setupEngine();
        TAVSetup::setupListeners();
        TAVSceneManager::gotoLogin();
        TestDriver::frame();
    }
    ~LoginRoad() override {
        forgetEverything();
        closePackedWorld();
        // The temporary folder is destroyed after this body, so the global setting must not keep
        // its path.
        engine::Files::setWritableFolder(".");
    }

    static void forgetEverything() {
        CLoginContext::instance()->clear();
        CLoginContext::instance()->setPlayerList({});
        CUserProfile::instance()->parseContent("");
        CWorld::instance()->cleanWorld(false);
        // This time outlives a test, too. Zero gives the first back key of each test the same
        // start.
        ClosePopMgr::instance()->lastTime = 0;
    }

    static void logIn(const std::string& name) {
        Screen::press("进入游戏");
        Screen::waitFor("帐号登录");
        TestDriver::frames(30);
        // The dialog has exactly two boxes, the account first and the password second. A failed
        // assertion leaves only logIn().
        const auto boxes = Screen::all<engine::EditBox>();
        ASSERT_EQ(boxes.size(), 2u);
        TestDriver::typeInto(boxes[0], name);
        TestDriver::typeInto(boxes[1], "geheim");
        EXPECT_TRUE(Screen::shows(name));
        // The name can be read on the screen, but the password must not appear as it was typed.
        EXPECT_FALSE(Screen::shows("geheim"));
        // The space at the end belongs to the button's text.
        Screen::press("登录 ");
    }

    static void createCharacter() {
        Screen::waitFor("创建角色");
        // Job and sex are chosen, but no name is typed: the game has to propose one.
        Screen::press("法师");
        Screen::press("男");
        Screen::picture("way-in-2-character");
        Screen::press("启程");
    }

    /// The heartbeat ends with the game: the next login would get it in its way.
    static void leaveTheGame() {
        SDKHelper::onLogout();
        TestDriver::frame();
    }

    static void waitForRegions() {
        // The list arrives from the servers some time after the title shows, so tests wait for it
        // before they press or clear anything.
        Screen::waitUntil([] { return CLoginContext::instance()->isHasRegionList(); }, "regions");
    }
    static void waitForTheWorld() {
        Screen::waitUntil([] { return runningScene<TAVWorldScene>() != nullptr; }, "the world");
    }

    const TemporaryFolder folder;
    // Optional, so that a test can shut the servers down and start others in their place.
    std::optional<Services> servers{Services::Settings{.world = packedWorld()}};
};

}  // namespace

TEST_F(LoginRoad, LeadsANewPlayerIntoTheWorldAndBackAgain) {
    waitForRegions();
    Screen::picture("way-in-1-title");
    logIn("xiaomai");
    createCharacter();
    waitForTheWorld();
    TestDriver::frame();
    Screen::picture("way-in-3-world");
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    ASSERT_NE(player, nullptr);
    // The job pressed in createCharacter() arrives as 3.
    EXPECT_EQ(player->getJob(), 3);
    EXPECT_FALSE(player->m_name.empty()) << "a name was proposed";

    TAVControlLogout logout;
    logout.text = "服务器正在维护";
    // The push is executed directly, without the servers sending it.
    logout.execute();
    Screen::waitFor("服务器正在维护");
    Screen::press("取消");
    Screen::press("进入游戏");
    Screen::press("登录 ");  // the account is there already
    waitForTheWorld();       // the only character is chosen without a question

    leaveTheGame();
    Screen::foremost<PanelTitle>()->showToChangePlayerView(runningScene<TAVLoginScene>());
    EXPECT_TRUE(Screen::shows("[" + CLoginContext::instance()->getSelectedRegionName() + "]"));
    EXPECT_TRUE(Screen::shows(CLoginContext::instance()->getSelectedPlayerName()));
    waitForTheWorld();  // nobody has objected
}

TEST_F(LoginRoad, GoesOnWhenTheServersAnswerAgain) {
    constexpr int kUntilItGivesUp = 6;
    const RetryInterval interval(50);
    waitForRegions();
    // Trouble is ordered before the press that sends the request, so it is waiting when the
    // request comes. It strikes once here: the second login gets through.
    servers->order(Trouble::cut(9), "d=2:");
    logIn("lizi");
    Screen::waitFor("连接服务器超时");
    Screen::press("进入游戏");
    Screen::press("登录 ");
    servers->order(Trouble::hungUp(), "d=3:");
    createCharacter();
    Screen::waitFor("连接服务器超时");
    // Repeated so often that the client stops trying and shows the notice instead of recovering by
    // itself.
    servers->order(Trouble::hungUp(), "d=5:", kUntilItGivesUp);
    Screen::press("启程");  // he is there already
    Screen::waitFor("网络已经断开，请尝试重新连接");
    Screen::picture("way-in-no-answer");
    // The back key must not take this notice away: its button for connecting again is pressed
    // afterwards.
    TestDriver::key(engine::kBackKey);
    TestDriver::frames(2);
    Screen::press("重新连接");
    waitForTheWorld();
}

TEST_F(LoginRoad, BeginsAgainWhenTheServersHaveBeenRestarted) {
    const RetryInterval interval(1000);  // five tries must last until they are up again
    waitForRegions();
    logIn("gulu");
    createCharacter();
    waitForTheWorld();
    // The ports are read while the old servers still exist. The new ones need the same, because
    // the client goes on using the address it has.
    const Services::Settings sameAddress{
        .world = packedWorld(), .webPort = servers->webPort(), .gamePort = servers->gamePort()};
    servers.reset();
    servers.emplace(sameAddress);
    Screen::waitFor("登录已失效。要退出游戏吗？");
    Screen::picture("way-in-session-is-over");
    Screen::press("取消");
    Screen::press("进入游戏");
    Screen::press("登录 ");
    // The restarted servers don't know the character any more, so it is created a second time.
    createCharacter();
    waitForTheWorld();
}

TEST_F(LoginRoad, TakesTheAccountOfThePlatform) {
    waitForRegions();
    CLoginContext::instance()->clear();
    // The regions have just been cleared and the next request for them fails, so the title comes
    // up without any.
    servers->order(Trouble::hungUp(), "d=1&");
    ASSERT_TRUE(engine::JavaSide::setGameLibrary(engine::Files::programFolder() + "libtav.so"));
    // Set before gotoLogin(), so that the new login scene meets this answer from its beginning.
    engine::JavaSide::setAnswer("isLocal", "false");
    TAVSceneManager::gotoLogin();
    Screen::waitFor("公告");
    Screen::picture("way-in-announcement");
    TestDriver::key(engine::kBackKey);
    TestDriver::frames(2);
    EXPECT_FALSE(Screen::shows("公告"));

    Screen::press("进入游戏");  // without a region there is nowhere to log in: first it asks again
    // No account dialog comes in between: the press leads straight to the creation of a character.
    Screen::waitFor("创建角色");
}

TEST_F(LoginRoad, AsksNobodyForAPasswordBeforeThereIsARegion) {
    waitForRegions();
    // Without regions the press has to fetch them first; when the dialog shows, one must already
    // be selected.
    CLoginContext::instance()->clear();
    Screen::press("进入游戏");
    Screen::waitFor("帐号登录");
    EXPECT_NE(CLoginContext::instance()->getSelectedRegion(), nullptr);
}

TEST_F(LoginRoad, AsksBeforeTheGameEnds) {
    TestDriver::key(engine::kBackKey);
    TestDriver::frames(2);
    ASSERT_TRUE(Screen::shows("是否退出游戏？"));
    TestDriver::frames(30);
    Screen::press("取消");
    EXPECT_FALSE(Screen::shows("是否退出游戏？"));
    EXPECT_FALSE(Director::instance()->hasEnded());

    // The second back key starts from the same state as the first.
    ClosePopMgr::instance()->lastTime = 0;
    TestDriver::key(engine::kBackKey);
    TestDriver::frames(30);
    Screen::press("确定");
    TestDriver::frame();
    EXPECT_TRUE(Director::instance()->hasEnded());
}

TEST_F(LoginRoad, LeadsDevelopersToTheirChecks) {
    waitForRegions();  // otherwise the title asks for them, and the spinner can take the press
    TAVConfig::isDebug = true;
    TAVSceneManager::gotoLogin();
    TestDriver::frame();
    // Needed only while the login scene is built. The flag is global, so it is set back at once
    // and doesn't reach later tests.
    TAVConfig::isDebug = false;
    Screen::press("Data Test");
    TestDriver::frames(2);
    EXPECT_TRUE(runningScene<MassUnitTest>());
}

TEST_F(LoginRoad, LetsThePlayerChooseARegion) {
    waitForRegions();
    Screen::foremost<PanelTitle>()->showRegionList();
    EXPECT_TRUE(Screen::shows("请选择区 "));
    const std::string last = CLoginContext::instance()->getRegionList().back()->name;
    Screen::press(last);
    EXPECT_FALSE(Screen::shows("请选择区 "));
    // Profile and login context each hold a region, and both must take the choice.
    EXPECT_EQ(CUserProfile::instance()->getRegionName(), last);
    EXPECT_EQ(CLoginContext::instance()->getSelectedRegionName(), last);
}

TEST_F(LoginRoad, LetsThePlayerChooseAmongHisCharacters) {
    waitForRegions();
    logIn("xiaomai");
    createCharacter();
    waitForTheWorld();
    // Copied now, because the world holds the data of another character later on.
    const std::string first = CWorld::instance()->getMyPlayerData()->m_name;
    leaveTheGame();
    // Sent directly, since a login with just one character goes into the world without offering to
    // create a second.
    LoginRequests::sendCreatePlayer("阿橙", 0, 1);
    waitForTheWorld();
    EXPECT_EQ(CWorld::instance()->getMyPlayerData()->m_name, "阿橙");

    leaveTheGame();
    Screen::press("进入游戏");
    Screen::press("登录 ");
    // With two characters the login has to ask, and the older one is chosen by name.
    Screen::waitFor("选择角色");
    Screen::picture("way-in-2-characters");
    Screen::press(first);
    waitForTheWorld();
    EXPECT_EQ(CWorld::instance()->getMyPlayerData()->m_name, first);
}
