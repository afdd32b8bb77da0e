/*
 * Checks a tab container that shares out an area among its buttons and keeps the page of the
 * current tab on stage. Presses are simulated taps on those buttons, so a frame is run after tabs
 * were added or removed and before the next tap. The tests read back which pages are on stage, the
 * current index, and the indices told to the listener. A page may change the tabs while it is
 * leaving, in the middle of a switch; the last test settles what is shown then.
 */
#include "game/view/widget/TAVTabViewContainer.h"

#include <gmock/gmock.h>

#include "game/view/widget/TAVTabViewListener.h"
#include "platform/engine/action/Repeat.h"
#include "platform/engine/action/TurnActions.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using engine::Layer;
using engine::Node;
using engine::TestDriver;
using testing::ElementsAre;

namespace {

class Owner : public engine::Object, public TAVTabViewListener {
public:
    void onTabPressed(int index) override { pressed.push_back(index); }
    std::vector<int> pressed;
};

class TAVTabViewContainerTest : public testing::Test {
protected:
    TAVTabViewContainerTest() {
        TestDriver::start();
        area->setContentSize({330, 43});
        area->setPosition(0, 700);
        content->setContentSize({330, 300});
        tabs->setTabArea(area);
        tabs->setContentLayer(content);
        tabs->setTabListener(owner);
        // Three tabs in 330 make buttons 110 wide: the second covers x from 110 to 220, so a tap
        // at (165, 720) hits it.
        for (const char* name : {"one", "two", "three"}) tabs->addTabPage(name, Node::create());
        engine::Scene* scene = engine::Scene::create();
        scene->addChild(area);
        scene->addChild(content);
        engine::Director::instance()->runFirstScene(scene);
        TestDriver::frame();
    }

    /// Names of the pages on stage.
    std::vector<std::string> shown() const {
        std::vector<std::string> names;
        for (const char* name : {"one", "two", "three"}) {
            // A name whose tab was removed has no page and is left out.
            const Node* page = tabs->getTabPage(name);
            if (page && page->isOnStage()) names.push_back(name);
        }
        return names;
    }

    engine::Ref<Owner> owner = engine::adopt(new Owner);
    engine::Ref<Layer> area = Layer::create();
    engine::Ref<Layer> content = Layer::create();
    engine::Ref<TAVTabViewContainer> tabs = TAVTabViewContainer::create();
};

/// A page that does something as it leaves.
class LeavingPage : public Node {
public:
    explicit LeavingPage(std::function<void()> whenLeaving) : m_whenLeaving(std::move(whenLeaving)) {}
    void onExit() override {
        // The node's own exit is finished before the callback runs, as the callback may switch or
        // remove tabs. It must not be empty, or calling it would throw.
        Node::onExit();
        m_whenLeaving();
    }

private:
    std::function<void()> m_whenLeaving;
};

}  // namespace

TEST_F(TAVTabViewContainerTest, ShowsThePageOfThePressedTab) {
    EXPECT_THAT(shown(), ElementsAre("one"));
    TestDriver::tap(165, 720);
    TestDriver::tap(165, 720);
    EXPECT_THAT(shown(), ElementsAre("two"));
    EXPECT_THAT(owner->pressed, ElementsAre(1)) << "the tab on show can't be pressed";
    // An index past the last tab is ignored and leaves the current page.
    tabs->showTabByIndex(3);
    EXPECT_THAT(shown(), ElementsAre("two")) << "there is no fourth page";

    tabs->addTabPage("four", tabs->getTabPage("one"));
    TestDriver::frame();
    // Four tabs are 82.5 wide, so 290 falls on the fourth and, further down, 55 on the first.
    TestDriver::tap(290, 720);
    EXPECT_THAT(shown(), ElementsAre("one"));
    EXPECT_EQ(tabs->getCurrentIndex(), 3) << "tabs may share a page";

    // With the test's hold on the listener given up, a press must still work.
    owner = nullptr;
    TestDriver::tap(55, 720);
    EXPECT_THAT(shown(), ElementsAre("one"));
}

TEST_F(TAVTabViewContainerTest, WakesAPageThatComesBack) {
    int ticks = 0;
    Node* page = tabs->getTabPage("one");
    Node* inThePage = Node::create();
    page->addChild(inThePage);
    // An interval of 0 ticks once a frame, hence exactly 3 after three frames back on stage.
    page->schedule("clock", 0, [&ticks](float) { ticks++; });
    inThePage->runAction(engine::RepeatForever::create(engine::RotateBy::create(1, 360)));

    // No frame runs between scheduling and hiding, so the count stays 0 only if a hidden page gets
    // no ticks.
    tabs->showTabByIndex(1);
    TestDriver::frames(3);
    EXPECT_EQ(ticks, 0) << "it sleeps behind its tab";
    tabs->showTabByIndex(0);
    TestDriver::frames(3);
    EXPECT_EQ(ticks, 3);
    EXPECT_GT(inThePage->rotation(), 0);
}

TEST_F(TAVTabViewContainerTest, SharesTheAreaAmongItsTabs) {
    Node* tip = Node::create();
    // This name is in use already, so the tab gets another page and no button is added: index 3
    // stays empty.
    tabs->addTabPage("two", Node::create());
    tabs->addButtonTips(1, Node::create());
    tabs->addButtonTips(1, tip);
    TestDriver::frame();
    EXPECT_EQ(tabs->getTabButtonByIndex(3), nullptr);
    EXPECT_EQ(tabs->getTabButton("three")->preferredSize(), engine::Size(110, 43));
    EXPECT_EQ(tabs->getTabButton("three")->position(), engine::Point(220, 0));
    // The tip stands 20 left of its tab's right edge, 220 - 20, at half the height of 43.
    EXPECT_EQ(tip->position(), engine::Point(200, 21.5f));

    tabs->removeTabPage("one");
    TestDriver::frame();
    // Two tabs are 165 wide and the tip's tab is now the first, so it moves to 165 - 20 = 145.
    EXPECT_EQ(tip->position(), engine::Point(145, 21.5f)) << "it stays with its tab";
}

TEST_F(TAVTabViewContainerTest, GoesOnAfterPagesAreGone) {
    tabs->showTabByIndex(1);
    tabs->removeTabPage("one");
    // Removing an earlier tab must not change the page on show, though its index drops from 1 to
    // 0.
    EXPECT_THAT(shown(), ElementsAre("two"));
    TestDriver::frame();
    TestDriver::tap(300, 720);
    EXPECT_THAT(shown(), ElementsAre("three"));
    // Of the two tabs left, 300 hits the second, so the listener is told 1 and not the former 2.
    EXPECT_THAT(owner->pressed, ElementsAre(1));

    tabs->removeTabPage("three");
    TestDriver::frame();
    // The tab on show was removed, so the one that remains has to take over.
    EXPECT_THAT(shown(), ElementsAre("two"));
    tabs->removeTabPage("two");
    TestDriver::frames(2);
    // With no tab left, the index is -1.
    EXPECT_EQ(tabs->getCurrentIndex(), -1);
}

TEST_F(TAVTabViewContainerTest, LetsALeavingPageChangeTheTabs) {
    const auto leaveAndPressTheThird = [this](std::function<void()> whenLeaving) {
        // This tab comes fourth, so pressing index 2 makes its page leave and runs the callback in
        // the middle of the switch.
        tabs->addTabPage("leaving", engine::autoreleased(new LeavingPage(std::move(whenLeaving))));
        tabs->showTabByIndex(3);
        TestDriver::frame();
        TestDriver::tap(tabs->getTabButtonByIndex(2));
        tabs->removeTabPage("leaving");
    };
    leaveAndPressTheThird([this] { tabs->showTabByIndex(1); });
    EXPECT_THAT(shown(), ElementsAre("two")) << "it says what comes instead";
    // Without "one", the pressed "three" moves from index 2 to 1: the switch has to follow the
    // tab, not the number.
    leaveAndPressTheThird([this] { tabs->removeTabPage("one"); });
    EXPECT_THAT(shown(), ElementsAre("three"));
    EXPECT_EQ(owner->pressed.back(), 1) << "it is the second now";
    // Added again, "one" comes after "three" and is now the third tab, so the callback removes the
    // very tab that was pressed.
    tabs->addTabPage("one", Node::create());
    leaveAndPressTheThird([this] { tabs->removeTabPage("one"); });
    EXPECT_THAT(shown(), ElementsAre("two")) << "the pressed one is gone";
}
