#include <gmock/gmock.h>

#include "devtools/TestHelper.h"
#include "devtools/navigator/QVTestManager.h"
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
#include "platform/engine/base/Text.h"
#include "platform/engine/control/MenuItemText.h"
#include "platform/engine/particle/ParticleNode.h"
#include "platform/engine/testing/LogCapture.h"
#include "platform/engine/tree/ColorLayer.h"
#include "tests/support/Screen.h"
#include "tests/support/ViewTest.h"

using engine::LogCapture;
using engine::TestDriver;

namespace {

class WidgetScenes : public ViewTest {
protected:
    WidgetScenes() { TestHelper::instance(); }
    ~WidgetScenes() override { m_manager->clearAllTest(); }

    /// As the navigator does it.
    template <class Scene>
    Scene* open() {
        m_manager->addTest(Scene::getName(), [] { return Scene::create(); });
        const std::string name = Scene::getName();
        const std::string last = name.substr(name.rfind('.') + 1);
        m_manager->moveToTestNode(m_manager->getNodesByName(m_manager->getRootNode(), last).back());
        TestDriver::frames(2);
        m_manager->clearAllTest();
        return dynamic_cast<Scene*>(engine::Director::instance()->runningScene());
    }

    /// Each sub-test of a scene, with a picture of each.
    template <class Scene>
    void openAndPressAll() {
        SCOPED_TRACE(Scene::getName());
        Scene* scene = open<Scene>();
        ASSERT_TRUE(scene);
        Screen::picture(std::string("Widgets ") + Scene::getName());
        for (const std::string& tag : tagsOf(scene)) {
            scene->subTestSelected(tag);
            Screen::picture(std::string("Widgets ") + Scene::getName() + " " + tag);
        }
    }

private:
    static std::vector<std::string> tagsOf(const engine::Scene* scene) {
        std::vector<std::string> tags;
        for (const auto* item : shown<engine::MenuItem>(scene))
            if (const auto* tag = dynamic_cast<const engine::Text*>(item->userObject()))
                tags.push_back(tag->string());
        return tags;
    }

    QVTestManager* const m_manager = QVTestManager::instance();
};

}  // namespace

TEST_F(WidgetScenes, ShowWhatTheyList) {
    openAndPressAll<BarTest>();
    openAndPressAll<DemoPopupTest>();
    openAndPressAll<IconLabelTest>();
    openAndPressAll<LoadingBarTest>();
    openAndPressAll<RichTextTest>();
    openAndPressAll<TAVViewTest>();
    openAndPressAll<TabTest>();
    openAndPressAll<TestHelperUITest>();
    openAndPressAll<ViewHelperTest>();
}

TEST_F(WidgetScenes, LetFlowersRainFromALayout) {
    open<GUITest>();
    TestDriver::frames(180);
    Screen::picture("Widgets GUI.LoadPanel");
    EXPECT_TRUE(Screen::foremost<engine::ParticleNode>());
}

TEST_F(WidgetScenes, FillTheBarsUpToTheFinger) {
    open<BarTest>();
    TestDriver::tap(120, 700);
    for (const TAVBar* bar : Screen::all<TAVBar>()) EXPECT_FLOAT_EQ(bar->getBarPercent(), 0.25F);
}

TEST_F(WidgetScenes, ShowAFullViewWithThreeTabsAtMost) {
    open<FullViewTest>();
    for (int i = 0; i < 4; i++) Screen::press("[+] Tab");
    EXPECT_TRUE(Screen::shows("Tab Count: 3"));
    Screen::press("Money Bar: No");
    EXPECT_TRUE(Screen::shows("Money Bar:Yes"));
    Screen::press("Show Full View");
    Screen::picture("Widgets FullView");
    EXPECT_TRUE(Screen::shows("Tab 2"));
}

TEST_F(WidgetScenes, KeepTouchesFromTheWorldBelowPopups) {
    open<ViewBehaviorTest>();
    for (const char* view : {"BaseView", "PopupView"}) {
        Screen::press(view);
        Screen::picture(std::string("Widgets Behaviour ") + view);
    }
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
    Screen::press("start");
    open<BarTest>();
    EXPECT_FALSE(TAVLoadingBar::instance()->getLoadingBar());
}

TEST_F(WidgetScenes, BeginWithAPress) {
    open<ToastTextTest>();
    Screen::press("Show");
    TestDriver::frame();
    EXPECT_TRUE(Screen::showsPart("Hello"));
    Screen::picture("Widgets Toast");

    open<PopupTest>();  // made while the toasts' scene is still there
    Screen::press("Show");
    Screen::picture("Widgets Popup");
    EXPECT_TRUE(Screen::shows("Close"));
    Screen::press("Close");
    EXPECT_FALSE(Screen::shows("Close"));
}

TEST_F(WidgetScenes, TellWhichRowIsTouched) {
    const LogCapture log;
    open<TableViewTest>();
    Screen::picture("Widgets TableView");
    TestDriver::tap(170, 248);
    EXPECT_TRUE(log.has("Cell 5 is touched (Name: item 5, Value: 5000)"));

    open<PanelTest>()->subTestSelected("panelTable");
    Screen::picture("Widgets Panel");
    TestDriver::tap(100, 60);
    EXPECT_TRUE(log.has("selected cell: PanelSimpleDemoData: index=2"));
}
