/*
 * Checks which control a touch presses, when the press fires, what handlers may do while they run,
 * and how the state follows. Touches enter through the test driver and are handled frame by frame;
 * controls and listeners note their names with hear(), and heard() returns the names since it was
 * last asked. Most tests put several controls at the same place, so the name that is heard tells
 * which one was reached.
 */
#include "platform/engine/control/Control.h"

#include "platform/engine/action/MoveActions.h"
#include "platform/engine/action/Repeat.h"
#include "tests/platform/engine/input/InputTest.h"

using namespace engine;

namespace {

class ControlTest : public InputTest {
protected:
    // Like move() and up(), runs a frame after the touch, so that its effect can be checked on the
    // next line.
    static void down(float x, float y, int finger = 0) {
        TestDriver::touchDown(x, y, finger);
        TestDriver::frame();
    }
    static void move(float x, float y, int finger = 0) {
        TestDriver::touchMove(x, y, finger);
        TestDriver::frame();
    }
    static void up(float x, float y, int finger = 0) {
        TestDriver::touchUp(x, y, finger);
        TestDriver::frame();
    }
};

}  // namespace

// ---- Which one is pressed

TEST_F(ControlTest, OfThoseUnderAFingerOnlyTheFrontMostThatCanAnswerIsPressed) {
    control(m_scene, "behind");
    control(m_scene, "front");
    const Ref<Control> mute = adopt(new Control);  // nobody would hear it
    place(mute, m_scene, 240, 400, 100, 50);
    // This listener doesn't swallow the touch, so it hears the tap and the control still gets it.
    listen(m_scene, "map", Ignores);
    TestDriver::tap(240, 400);
    EXPECT_EQ(heard(), "map front");
    EXPECT_FALSE(mute->isHighlighted());
}

TEST_F(ControlTest, WhatCannotBeReachedLeavesThePressToTheOneBehind) {
    struct Window : Layer {
        // The taps at 240 fall into the part that is cut off.
        bool cutsOff(const Point& at) const override { return at.x < 300; }
    };
    const struct {
        const char* what;
        std::function<void(Control*, Node* parent)> hide;
    } cases[] = {
        {"disabled", [](Control* control, Node*) { control->setEnabled(false); }},
        {"hidden", [](Control* control, Node*) { control->setVisible(false); }},
        {"in a hidden layer", [](Control*, Node* parent) { parent->setVisible(false); }},
        {"in a layer at scale 0", [](Control*, Node* parent) { parent->setScale(0); }},
        {"elsewhere", [](Control* control, Node*) { control->setX(291); }},
    };
    control(m_scene, "lock");
    for (const auto& testCase : cases) {
        Layer* layer = Layer::create();
        m_scene->addChild(layer);
        Control* front = control(layer, "front");
        // The first tap proves that this control is in front and works, so the second one shows
        // the effect of hiding alone.
        TestDriver::tap(240, 400);
        EXPECT_EQ(heard(), "front");
        testCase.hide(front, layer);
        TestDriver::tap(240, 400);
        EXPECT_EQ(heard(), "lock") << testCase.what;
        layer->removeFromParent();
    }
    const Ref<Window> window = adopt(new Window);
    m_scene->addChild(window);
    // The node between window and control shows that more than the direct parent is asked whether
    // it cuts off the touch.
    control(node(window), "clipped");
    TestDriver::tap(240, 400);
    EXPECT_EQ(heard(), "lock") << "clipped away";
}

TEST_F(ControlTest, AnOverlayCanLetATouchThroughToTheRealOne) {
    control(m_scene, "real");
    control(m_scene, "beside", 240, 200);
    Layer* overlay = Layer::create();
    m_scene->addChild(overlay);
    // The copy has no handler and so takes no press; it only marks the area in which the overlay
    // lets touches through.
    const Ref<Control> copy = adopt(new Control);
    place(copy, overlay, 240, 400, 100, 50);
    listen(overlay, "overlay", Swallows)->onBegan = [copy](Touch* touch) {
        // False within reach of the copy declines the touch, which then goes on to the control
        // behind. Elsewhere the overlay takes and swallows it, so "beside" hears nothing.
        return !copy->isWithinReach(touch->location());
    };
    TestDriver::tap(240, 200);
    EXPECT_EQ(heard(), "overlay:ended") << "nothing beside it";
    TestDriver::tap(240, 400);
    EXPECT_EQ(heard(), "real");
}

// ---- When a press fires

TEST_F(ControlTest, APressFollowsTheFingerInAndOut) {
    Control* button = control(m_scene, "pressed");
    down(240, 400);
    EXPECT_EQ(button->state(), ControlState::Highlighted);
    move(255, 400);
    EXPECT_TRUE(button->isHighlighted()) << "a finger wobbles";
    // Leaving the control ends only the highlight. The press goes on, so coming back and lifting
    // the finger inside still fires.
    move(240, 500);
    EXPECT_EQ(button->state(), ControlState::Normal);
    move(240, 410);
    EXPECT_TRUE(button->isHighlighted());
    up(255, 400);
    EXPECT_EQ(heard(), "pressed");
    EXPECT_FALSE(button->isHighlighted());

    down(240, 400);
    up(240, 500);
    EXPECT_EQ(heard(), "") << "lifted outside";
}

TEST_F(ControlTest, WhateverHappensToItUnderTheFingerEndsThePress) {
    Node* page = node(m_scene);
    Control* button = control(page, "pressed");
    const struct {
        const char* what;
        std::function<void()> happen;
        std::function<void()> undo;
    } cases[] = {
        {"its page moves away and back", [&] { page->setX(11); }, [&] { page->setX(0); }},
        {"a scroll view around it drags", [&] { Dispatcher::instance()->cancelPressesWithin(page); }, [] {}},
        {"disabled for a moment", [&] { button->setEnabled(false); }, [&] { button->setEnabled(true); }},
        {"hidden when lifted", [&] { page->setVisible(false); }, [] {}},
        {"off stage for a moment", [&] { button->removeFromParent(false); }, [&] { page->addChild(button); }},
        {"cancelled", [] { TestDriver::touchCancel(); }, [] {}},
        {"all cancelled", [] { Dispatcher::instance()->cancelAllTouches(); }, [] {}},
    };
    // Keeps the button alive while one of the cases has it off stage.
    const Ref<Control> kept = button;
    for (const auto& testCase : cases) {
        down(240, 400);
        ASSERT_TRUE(button->isHighlighted()) << testCase.what;
        // The frame after this lets the control notice the change. It is mostly undone before the
        // finger lifts, so at that moment everything looks as it did at first and only the ended
        // press can explain the silence.
        testCase.happen();
        TestDriver::frame();
        testCase.undo();
        TestDriver::frame();
        up(240, 400);
        EXPECT_EQ(heard(), "") << testCase.what;
        EXPECT_EQ(button->state(), ControlState::Normal) << testCase.what;
        // The case that hides the page leaves it hidden until after the lift, so it is shown again
        // here. The tap then proves that an ended press doesn't block the next one.
        page->setVisible(true);
        TestDriver::tap(240, 400);
        EXPECT_EQ(heard(), "pressed") << "after: " << testCase.what;
    }
}

TEST_F(ControlTest, OnlyTheDraggedViewsOwnControlsLoseTheirPress) {
    Node* list = node(m_scene);
    control(list, "row", 100);
    control(m_scene, "fixed", 300);
    down(100, 400, 1);
    down(300, 400, 2);
    // Ends the press of finger 1 on the row, which lies within the list, and leaves finger 2 on
    // the other control alone.
    Dispatcher::instance()->cancelPressesWithin(list);
    up(100, 400, 1);
    up(300, 400, 2);
    EXPECT_EQ(heard(), "fixed");
}

TEST_F(ControlTest, FingersPressIndependentlyButOneControlOnlyOnce) {
    control(m_scene, "left", 100);
    control(m_scene, "behind", 300);
    Control* right = control(m_scene, "right", 300);
    down(100, 400, 1);
    down(290, 400, 2);
    // The control is already held by finger 2, so this touch is lost: lifting it fires nothing,
    // and "behind" doesn't get it either.
    down(310, 400, 3);
    up(310, 400, 3);
    EXPECT_EQ(heard(), "") << "the second finger on a control does nothing, nor does it reach through";
    EXPECT_TRUE(right->isHighlighted());
    up(290, 400, 2);
    up(100, 400, 1);
    // The order is that of lifting, not of touching.
    EXPECT_EQ(heard(), "right left");

    down(290, 400, 1);
    // Frees the control while finger 1 is still down, so that finger 2 can start a new press.
    // Lifting finger 1 then fires nothing.
    right->dropPress();
    down(310, 400, 2);
    up(290, 400, 1);
    EXPECT_EQ(heard(), "") << "its press was dropped; the other finger's goes on";
    up(310, 400, 2);
    EXPECT_EQ(heard(), "right");
}

// ---- Handlers

TEST_F(ControlTest, AHandlerMayRemoveTheWholeWindowAndGoOn) {
    struct View : Layer {
        std::string name = "a name too long to lie in the object itself";
    };
    for (const ControlEvent event : {ControlEvent::TouchDown, ControlEvent::TouchUpInside}) {
        const Ref<Node> popup = Node::create();
        m_scene->addChild(popup);
        View* view = new View;
        popup->addChild(view);
        const Ref<Control> button = adopt(new Control);
        place(button, view, 240, 400, 100, 50);
        // The popup has retained the view, so this gives up the reference from new and leaves the
        // popup as its owner.
        view->release();
        button->addHandler(
            view,
            [&, view](Object* sender, ControlEvent) {
                popup->removeFromParent();
                hear(view->name.substr(0, 6));
                // The sender must still be usable here, although its window has just left the
                // scene.
                static_cast<Control*>(sender)->setHighlighted(true);
            },
            event);
        // This handler belongs to the scene and comes second, so it shows that the removal in the
        // first one doesn't stop the rest.
        button->addHandler(
            m_scene, [&](Object*, ControlEvent) { hear("second"); }, event);
        TestDriver::tap(240, 400);
        EXPECT_EQ(heard(), "a name second");
    }
}

TEST_F(ControlTest, APageShownAgainHasItsButtonsAndListenersButNotItsActions) {
    const Ref<Layer> page = Layer::create();
    control(page, "button");
    listen(page, "page", Ignores);
    m_scene->addChild(page);
    page->runAction(RepeatForever::create(MoveBy::create(1, {0, 0})));
    // With an interval of 0 it ticks in each frame while the page is on stage.
    page->schedule("tick", 0, [this](float) { hear("tick"); });
    TestDriver::frame();
    EXPECT_EQ(heard(), "tick");

    page->removeFromParent();
    TestDriver::tap(240, 400);
    EXPECT_EQ(heard(), "") << "off stage all is silent";

    m_scene->addChild(page);
    TestDriver::tap(240, 400);
    // No "tick" is among them: leaving the stage ended the scheduled call as well as the action,
    // while handlers and listeners came back.
    EXPECT_EQ(heard(), "page button");
    EXPECT_EQ(page->runningActions(), 0);
}

TEST_F(ControlTest, AListenerMayLetGoOfItselfInItsOwnHandler) {
    struct Listener : Object {
        std::string name = "listener";
    };
    Ref<Listener> listener = adopt(new Listener);
    const Ref<Control> button = adopt(new Control);
    const auto letGo = [&, mine = listener.get()](auto...) {
        // Drops the test's only reference while the handler runs. The next line still reads the
        // name, so the control has to keep its target alive during the call.
        listener = nullptr;
        hear(mine->name);
    };
    button->addHandler(listener, letGo, ControlEvent::TouchUpInside);
    place(button, m_scene, 240, 400, 100, 50);
    TestDriver::tap(240, 400);
    EXPECT_EQ(heard(), "listener");
}

TEST_F(ControlTest, HandlersEndWithTheirTarget) {
    const Ref<Control> button = adopt(new Control);
    place(button, m_scene, 240, 400, 100, 50);
    Ref<Object> first = adopt(new Object), second = adopt(new Object);
    const auto add = [&](Object* target, const std::string& name) {
        button->addHandler(
            target, [=, this](Object*, ControlEvent) { hear(name); }, ControlEvent::TouchUpInside);
    };
    // Runs first and destroys the second target, whose handler must then be skipped although it
    // was there when the tap began.
    button->addHandler(
        first, [&](Object*, ControlEvent) { second = nullptr; }, ControlEvent::TouchUpInside);
    add(first, "first");
    add(second, "second");
    // A handler without a target, like the one below without a function, is never called.
    add(nullptr, "nobody");
    button->addHandler(first, nullptr, ControlEvent::TouchUpInside);
    TestDriver::tap(240, 400);
    EXPECT_EQ(heard(), "first");
    // The control doesn't keep its targets alive. With the last one gone, no handler counts any
    // more.
    first = nullptr;
    EXPECT_FALSE(button->hasHandlers());
}

// ---- States

TEST_F(ControlTest, TheLastSetterDecidesTheState) {
    Control* tab = control(m_scene, "tab");
    const struct {
        const char* what;
        std::function<void()> set;
        ControlState state;
    } steps[] = {
        {"off", [=] { tab->setEnabled(false); }, ControlState::Disabled},
        {"chosen", [=] { tab->setSelected(true); }, ControlState::Selected},
        {"another one is chosen", [=] { tab->setEnabled(true); }, ControlState::Normal},
        {"highlighted", [=] { tab->setHighlighted(true); }, ControlState::Highlighted},
        {"no longer", [=] { tab->setHighlighted(false); }, ControlState::Normal},
        {"off again", [=] { tab->setEnabled(false); }, ControlState::Disabled},
        {"unselected while off", [=] { tab->setSelected(false); }, ControlState::Disabled},
    };
    for (const auto& step : steps) {
        step.set();
        EXPECT_EQ(tab->state(), step.state) << step.what;
    }
}

TEST_F(ControlTest, AHighlightSetByCodeOutlastsATouchUnlessThePressFires) {
    Control* tab = control(m_scene, "tab");
    tab->setHighlighted(true);
    // The finger leaves before it lifts, so no press fires, and the highlight set above has to
    // survive the touch.
    down(240, 400);
    move(240, 500);
    up(240, 500);
    EXPECT_TRUE(tab->isHighlighted()) << "nothing was pressed";

    tab->addHandler(
        m_scene, [=](Object*, ControlEvent) { EXPECT_FALSE(tab->isHighlighted()); },
        ControlEvent::TouchUpInside);
    TestDriver::tap(240, 400);
    EXPECT_FALSE(tab->isHighlighted());

    for (const ControlEvent event : {ControlEvent::TouchUpInside, ControlEvent::TouchDown}) {
        Control* row = control(m_scene, "row", 240, 200);
        row->addHandler(
            m_scene, [=](Object*, ControlEvent) { row->setHighlighted(true); }, event);
        TestDriver::tap(240, 200);
        EXPECT_EQ(row->state(), ControlState::Highlighted);
    }
}
