/*
 * Opens the developers' scenes of single widgets and works them by label or by taps at fixed
 * places. Results are read from texts on the screen, from the widgets themselves or from a
 * LogCapture, which has to exist before the touch whose message it should hold. Several tests open
 * a second scene over the first, so they also show that a widget ends with its scene.
 */
#include <gmock/gmock.h>

#include "devtools/widget/BarTest.h"
#include "devtools/widget/DemoPopupTest.h"
#include "devtools/widget/FullViewTest.h"
#include "devtools/widget/GUITest.h"
#include "devtools/widget/IconLabelTest.h"
#include "devtools/widget/LoadingBarTest.h"
#include "devtools/widget/PanelTest.h"
#include "devtools/widget/PopupTest.h"
#include "devtools/widget/RichTextTest.h"
#include "devtools/widget/TAVViewTest.h"
#include "devtools/widget/TabTest.h"
#include "devtools/widget/TableViewTest.h"
#include "devtools/widget/TestHelperUITest.h"
#include "devtools/widget/ToastTextTest.h"
#include "devtools/widget/ViewBehaviorTest.h"
#include "devtools/widget/ViewHelperTest.h"
#include "game/view/TAVLoadingBar.h"
#include "game/view/widget/PanelnetLoading.h"
#include "game/view/widget/TAVBar.h"
#include "platform/engine/particle/ParticleNode.h"
#include "platform/engine/testing/LogCapture.h"
#include "tests/support/TestScenes.h"

using engine::LogCapture;
using engine::TestDriver;

namespace {

// Adds nothing to TestScenes but gives these tests a suite name of their own.
class WidgetScenes : public TestScenes {};

}  // namespace

TEST_F(WidgetScenes, ShowWhatTheyList) {
    pressAll<BarTest>();
    pressAll<DemoPopupTest>();
    pressAll<IconLabelTest>();
    pressAll<LoadingBarTest>();
    pressAll<RichTextTest>();
    pressAll<TAVViewTest>();
    pressAll<TabTest>();
    pressAll<TestHelperUITest>();
    pressAll<ViewHelperTest>();
}

TEST_F(WidgetScenes, LetFlowersRainFromALayout) {
    open<GUITest>();
    TestDriver::frames(180);
    Screen::picture("TestScenes GUI.LoadPanel");
    EXPECT_TRUE(Screen::foremost<engine::ParticleNode>());
}

TEST_F(WidgetScenes, FillTheBarsUpToTheFinger) {
    open<BarTest>();
    TestDriver::tap(120, 700);
    // A single tap sets every bar. On a width of 480 the finger at 120 stands at a quarter: 120 /
    // 480 = 0.25.
    for (const TAVBar* bar : Screen::all<TAVBar>()) EXPECT_FLOAT_EQ(bar->getBarPercent(), 0.25F);
}

TEST_F(WidgetScenes, ShowAFullViewWithThreeTabsAtMost) {
    open<FullViewTest>();
    // One press more than there is room for: the count must stop at 3.
    for (int i = 0; i < 4; i++) Screen::press("[+] Tab");
    EXPECT_TRUE(Screen::shows("Tab Count: 3"));
    Screen::press("Money Bar: No");
    // The label differs in more than the word: there is a blank before "No" and none before "Yes".
    EXPECT_TRUE(Screen::shows("Money Bar:Yes"));
    Screen::press("Show Full View");
    Screen::picture("TestScenes FullView");
    EXPECT_TRUE(Screen::shows("Tab 2"));
}

TEST_F(WidgetScenes, KeepTouchesFromTheWorldBelowPopups) {
    open<ViewBehaviorTest>();
    for (const char* view : {"BaseView", "PopupView"}) {
        Screen::press(view);
        Screen::picture(std::string("TestScenes Behaviour ") + view);
    }
    // Begins only now, so that just the following tap is judged and not the presses that opened
    // the two views.
    const LogCapture log;
    TestDriver::tap(240, 400);
    EXPECT_FALSE(log.has("World Level touch began"));
}

TEST_F(WidgetScenes, EndTheLoadingScreenThatTheyShow) {
    open<LoadingBarTest>();
    Screen::press("start");
    EXPECT_TRUE(Screen::foremost<PanelnetLoading>());
    Screen::press("stop");
    EXPECT_FALSE(Screen::foremost<PanelnetLoading>()) << "it takes every touch below the menu";
    // Started again and left running on purpose: opening another scene has to end it. The
    // singleton is asked this time, since the scene that showed it has been replaced.
    Screen::press("start");
    open<BarTest>();
    EXPECT_FALSE(TAVLoadingBar::instance()->getLoadingBar());
}

TEST_F(WidgetScenes, BeginWithAPress) {
    open<ToastTextTest>();
    Screen::press("Show");
    // The toast is looked for one frame after the press.
    TestDriver::frame();
    EXPECT_TRUE(Screen::showsPart("Hello"));
    Screen::picture("TestScenes Toast");

    open<PopupTest>();  // made while the toasts' scene is still there
    Screen::press("Show");
    Screen::picture("TestScenes Popup");
    EXPECT_TRUE(Screen::shows("Close"));
    Screen::press("Close");
    // The label belongs to the popup, so its absence shows that the popup has closed.
    EXPECT_FALSE(Screen::shows("Close"));
}

TEST_F(WidgetScenes, TellWhichRowIsTouched) {
    // Made before either scene, it collects the messages of both halves.
    const LogCapture log;
    open<TableViewTest>();
    Screen::picture("TestScenes TableView");
    TestDriver::tap(170, 248);
    // The row under the finger is identified by its number and its data together: 5, "item 5" and
    // 5000.
    EXPECT_TRUE(log.has("Cell 5 is touched (Name: item 5, Value: 5000)"));

    open<PanelTest>()->subTestSelected("panelTable");
    Screen::picture("TestScenes Panel");
    TestDriver::tap(100, 60);
    EXPECT_TRUE(log.has("selected cell: PanelSimpleDemoData: index=2"));
}
