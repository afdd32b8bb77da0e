/*
 * Opens the developer scenes for tables, updates, sound, big files, animations, threads, the
 * network and dialogs, and checks what they show, log or play. The fixture gives them a temporary
 * folder as the phone's storage, with the packed resources linked into it. Entries are chosen
 * either by pressing them on the screen or by handing their name straight to the scene. A log
 * capture holds only what comes after its creation, so where it stands in a test decides which
 * lines count.
 */
#include <gmock/gmock.h>

#include "devtools/data/AnimViewerTest.h"
#include "devtools/data/AudioTest.h"
#include "devtools/data/BigFileTest.h"
#include "devtools/data/CResTest.h"
#include "devtools/data/DataTest.h"
#include "devtools/data/NetworkTest.h"
#include "devtools/data/QueueTest.h"
#include "devtools/data/ResUpdateViewTest.h"
#include "devtools/data/SimpleTest.h"
#include "devtools/event/EventHelperTest.h"
#include "devtools/event/GameEventTest.h"
#include "engine/sprite/QVSprite.h"
#include "engine/util/VisibleRect.h"
#include "game/net/msg/TAVMsgGetRegionInfo.h"
#include "game/view/popup/PanelBasePopup.h"
#include "game/view/story/PanelBlackDialog.h"
#include "game/view/story/PanelMugshotDialog.h"
#include "game/view/story/TAVBasicDialogPopupView.h"
#include "platform/engine/control/EditBox.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/testing/LogCapture.h"
#include "tests/support/LoopbackServer.h"
#include "tests/support/TemporaryFolder.h"
#include "tests/support/TestScenes.h"

using engine::LogCapture;
using engine::TestDriver;
using testing::ElementsAre;

namespace {

/// Scenes that also read what an update has brought to the phone.
class DataScenes : public TestScenes {
protected:
    DataScenes() {
        // The resources are linked and not copied, so the scenes find them below the work path as
        // if an update had put them there.
        std::filesystem::create_symlink(packedWorld() / "res", m_phone.path("res"));
        TAVConfig::WORK_FULLPATH = m_phone.path();
    }
    // This body runs before the members are destroyed, so the path is cleared while the folder
    // still exists.
    ~DataScenes() override { TAVConfig::WORK_FULLPATH.clear(); }

private:
    const TemporaryFolder m_phone;
};

}  // namespace

// The first test: the calls are counted as long as the program runs.
TEST_F(DataScenes, ChangeANameOnceHoweverOftenWorkersAskForIt) {
    auto* scene = open<ResUpdateViewTest>();
    // The updates are started twice before the view is opened, so requests to change the name can
    // come before there is anything to show it.
    scene->subTestSelected("startUpdateThread");
    scene->subTestSelected("startUpdateThread");
    scene->subTestSelected("ShowResUpdateView");
    Screen::waitFor("10000 long long long long long long text");
    Screen::picture("TestScenes ResUpdateView name");

    open<ResUpdateViewTest>()->subTestSelected("startUpdateThread");
    leave();  // though it still waits for a view
}

TEST_F(DataScenes, ShowWhatTheyListAndLeaveNothingBehind) {
    // The six scenes run inside one check, so whatever any of them leaves behind fails the whole
    // run.
    expectNothingStays([] {
        pressAll<SimpleTest>();
        pressAll<CResTest>();
        pressAll<DataTest>();
        pressAll<ResUpdateViewTest>();
        pressAll<EventHelperTest>();
        pressAll<GameEventTest>();
    });
}

TEST_F(DataScenes, LogRowsOfTheTables) {
    auto* scene = open<DataTest>();
    // Created after the scene is open, so rows logged while opening it can't satisfy the checks.
    const LogCapture log;
    scene->subTestSelected("skillTest");
    scene->subTestSelected("dungeonTest");
    EXPECT_TRUE(log.has("skill = "));
    EXPECT_TRUE(log.has("DUNGEON "));
}

TEST_F(DataScenes, PlayMusicAndAnEffect) {
    open<AudioTest>();
    Screen::picture("TestScenes Audio");
    for (const char* item : {"Sound Effect", "Music (Not loop)", "Music (Loop)", "Stop Music"})
        Screen::press(item);
    // The list has to match in full and in order. The two music presses together give a single
    // playMusic, the one with false, so four presses make three calls.
    EXPECT_THAT(TestDriver::audioCalls(), ElementsAre(testing::HasSubstr("playEffect(test/soundEffect.wav"),
                                                      testing::HasSubstr("playMusic(test/music.mp3, false"),
                                                      testing::HasSubstr("stopMusic")));
}

TEST_F(DataScenes, ReadPicturesFromBigFiles) {
    auto* scene = open<BigFileTest>();
    Screen::picture("TestScenes BigFile");
    const auto picturesInTheMiddle = [] {
        // Counts the sprites whose position is exactly the centre. The screen is searched anew at
        // each call, so the second count includes the picture that was added in between.
        return std::ranges::count(Screen::all<engine::Sprite>(), VisibleRect::center(),
                                  &engine::Sprite::position);
    };
    EXPECT_EQ(picturesInTheMiddle(), 1);
    scene->showImageOfPackagedBigFile();
    EXPECT_EQ(picturesInTheMiddle(), 2);
}

TEST_F(DataScenes, PlayASeriesOfAnimations) {
    open<AnimViewerTest>();
    Screen::press("OK");
    Screen::picture("TestScenes AnimViewer");
    EXPECT_EQ(Screen::all<QVSprite>().size(), 3);

    const std::vector<engine::EditBox*> boxes = Screen::all<engine::EditBox>();
    // The second and third box hold the start and the end of the series. From 1 to 2, a step back
    // gives 0 to 1, and another press must leave it there and not pull the end down to 0 as well.
    boxes[1]->setText("1");
    boxes[2]->setText("2");
    const LogCapture log;
    Screen::press("<");
    Screen::press("<");
    EXPECT_EQ(boxes[1]->text(), "0");
    EXPECT_EQ(boxes[2]->text(), "1") << "the series begins at 0";
    EXPECT_TRUE(log.has("INFO: prefix=sk_ start=0 end=1"));
}

TEST_F(DataScenes, HandNumbersFromThreadToThreadUntilTheyAreLeft) {
    const LogCapture log;
    open<QueueTest>();
    EXPECT_TRUE(comesTrue([&] { return log.has("Dequeue:"); }));
    // Only the leaving is timed. A scene that let its threads work through all the numbers first
    // would exceed the five seconds.
    const auto start = std::chrono::steady_clock::now();
    leave();
    EXPECT_LT(std::chrono::steady_clock::now() - start, std::chrono::seconds(5)) << "all numbers take 17";
}

TEST_F(DataScenes, SendToAServerOnlyWhileTheyAreOpen) {
    // Atomic because the server's handler sets it while the test reads it. It is declared before
    // the server, so it outlives the handler that refers to it.
    std::atomic<bool> isAsked = false;
    const LoopbackServer server([&](LoopbackServer::Connection& connection) {
        // One byte is enough to know that the scene has sent something. The second read keeps the
        // handler from returning at once, so it goes on listening while the scene is open.
        LoopbackServer::read(connection, 1);
        isAsked = true;
        LoopbackServer::read(connection, INT16_MAX);
    });
    open<NetworkTest>();
    const std::vector<engine::EditBox*> boxes = Screen::all<engine::EditBox>();
    boxes[0]->setText("127.0.0.1");
    // The port is asked of the running server, so no fixed number has to be free on the machine.
    boxes[1]->setText(std::to_string(server.port()));
    Screen::press("Connect");
    Screen::press("Enable timeout event");  // of a connection that isn't there
    Screen::press("Send");
    Screen::picture("TestScenes NetworkTest");
    // A single frame that counts as a whole second, so timers of the scene can come due without
    // many short frames.
    TestDriver::frames(1, 1);
    EXPECT_TRUE(comesTrue([&] { return isAsked.load(); }));

    leave();
    const LogCapture log;
    // Sent through the shared network after the scene has gone. The log has to say that the
    // connection went with it.
    TAVNetwork::instance()->sendMsg(TAVMsgGetRegionInfo(), TAVNetwork::Socket);
    EXPECT_TRUE(log.has("offline"));
}

TEST_F(DataScenes, TellInAllKindsOfDialogsAndLeadFromOneToTheNext) {
    auto* scene = open<EventHelperTest>();
    const auto isAsked = [] { return Screen::foremost<TAVBasicDialogPopupView>(); };
    size_t portraits = 0, narrations = 0, questions = 0;
    // Each round counts all dialogs on the screen, so the sums come out as 3, 1 and 2 only if each
    // new dialog replaces the one before. One that stayed would be counted again in the next
    // round.
    for (int dialog = 0; dialog < 6; dialog++) {
        scene->subTestSelected("SHOWDIALOG");
        portraits += Screen::all<PanelMugshotDialog>().size();
        narrations += Screen::all<PanelBlackDialog>().size();
        questions += Screen::all<TAVBasicDialogPopupView>().size();
    }
    EXPECT_THAT((std::vector{portraits, narrations, questions}), ElementsAre(3, 1, 2));

    // Goes on until a question comes up, at most six times, since the count above found two
    // questions among six dialogs.
    for (int i = 0; i < 6 && !isAsked(); i++) scene->subTestSelected("showDialog");
    const std::string question = Screen::texts();
    const size_t reply = question.find("reply ");
    ASSERT_NE(reply, std::string::npos);
    // Skips the six characters of "reply " and reads the digits after it. For "reply 3" the number
    // is 3, and pressing that reply has to lead to "message 4".
    const int number = std::stoi(question.substr(reply + 6));
    Screen::press("reply " + std::to_string(number));
    EXPECT_TRUE(Screen::shows("message " + std::to_string(number + 1)));

    const LogCapture log;
    for (const char* dialog : {"showMugshot", "showBlack"}) {
        scene->subTestSelected(dialog);
        // These two dialogs are finished by a tap on the screen, while the basic one below is
        // closed by its button.
        TestDriver::tap(100, 100);
    }
    EXPECT_EQ(std::ranges::count(log.texts(), "dialogSelected!"), 2);
    scene->subTestSelected("showBasic");
    TestDriver::tap(Screen::foremost<PanelBasePopup>()->getCloseButton());
    EXPECT_TRUE(log.has("dialogClosed"));
}

TEST_F(DataScenes, RunStoriesWithoutAServer) {
    auto* scene = open<GameEventTest>();
    const LogCapture log;
    scene->subTestSelected("jump");
    EXPECT_FALSE(Screen::shows("Where would you like to go?")) << "case counts";
    scene->subTestSelected("Jump");
    EXPECT_TRUE(Screen::shows("Where would you like to go?"));
    Screen::press("Frozen city");
    EXPECT_TRUE(log.has("Value 1 selected"));
    scene->subTestSelected("BattleCont");
    EXPECT_TRUE(Screen::shows("Battle Fail"));

    // Closes whichever popup is in front at the time. One has to be open, as the result of the
    // search is used without a check.
    const auto close = [] { TestDriver::tap(Screen::foremost<PanelBasePopup>()->getCloseButton()); };
    scene->subTestSelected("MockEvent");
    EXPECT_TRUE(Screen::shows("Test Battle"));
    close();
    EXPECT_TRUE(Screen::shows("Battle group=1 cont=0"));
    close();
    EXPECT_FALSE(Screen::foremost<PanelBasePopup>());
    // The popup "Test Battle" led on to the second one when it was closed. Closing the second ends
    // the chain without the line that reports the end of all events.
    EXPECT_FALSE(log.has("All Event End!")) << "only the first popup leads on";
}
