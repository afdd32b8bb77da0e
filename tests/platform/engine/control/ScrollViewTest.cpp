/*
 * Moves a scroll view by finger and by code and checks where its content ends up, what its
 * delegate is told and who gets the touches. The fixture places one vertical view in the middle of
 * the screen and records the offset of each report. swipe() leaves the finger down, lift()
 * releases it where it stands, and drag() rests in between so that no speed is left. Offsets are
 * positions of the content's lower left corner in the window, so they grow as the content moves
 * up. Further parts cover a subclass that turns pages, and clipping of nested views.
 */
#include "platform/engine/control/ScrollView.h"

#include <vector>

#include "platform/engine/tree/ColorLayer.h"
#include "tests/platform/engine/input/InputTest.h"

using namespace engine;

namespace engine {
// Makes failed comparisons readable. GoogleTest finds it by argument-dependent lookup, so it has
// to be in the namespace of Point.
void PrintTo(const Point& p, std::ostream* out) {
    *out << "(" << p.x << ", " << p.y << ")";
}
}  // namespace engine

namespace {

/// A window of 200 x 300 in the middle of the screen on content of 200 x 1000, which shows its top.
class ScrollViewTest : public InputTest, public Object, public ScrollDelegate {
protected:
    ScrollViewTest() {
        m_view = ScrollView::create({200, 300});
        m_view->setPosition(140, 250);
        m_view->setContentSize({200, 1000});
        m_view->setDirection(ScrollDirection::Vertical);
        m_view->setContentOffset(kTop);
        // Set after the first offset, so the preparations leave no entry in m_reports.
        m_view->setDelegate(this);
        m_scene->addChild(m_view);
    }

    void scrollViewDidScroll(ScrollView* view) override {
        m_reports.push_back(view->contentOffset());
        // Asked during the report itself, because a later question couldn't show whether the last
        // report already counted as the end of the scroll.
        m_scrolledInLastReport = view->isScrolling();
    }

    /// The finger goes this way from the middle of the screen, and stays there.
    void swipe(const Point& way, int frames = 10) {
        // The window spans 140 to 340 and 250 to 550, so the finger starts at its centre.
        constexpr Point kMiddle{240, 400};
        TestDriver::touchDown(kMiddle.x, kMiddle.y);
        TestDriver::frame();
        for (int i = 1; i <= frames; ++i) {
            // Equal steps, one per frame: fewer frames for the same way mean a faster finger and a
            // stronger throw.
            m_finger = kMiddle + way * (static_cast<float>(i) / static_cast<float>(frames));
            TestDriver::touchMove(m_finger.x, m_finger.y);
            TestDriver::frame();
        }
    }
    void lift() {
        // Uses the last place of the finger, so the release adds no movement of its own.
        TestDriver::touchUp(m_finger.x, m_finger.y);
        TestDriver::frame();
    }
    void drag(const Point& way) {
        swipe(way);
        TestDriver::frames(30);  // a finger that rests throws nothing
        lift();
    }

    // Window height less content height, 300 - 1000; at this offset the upper edges meet.
    static constexpr Point kTop{0, -700};
    static constexpr Point kEnd{0, 0};
    // Frames enough for a throw to run out and for a return from beyond an end.
    static constexpr int kLongEnough = 300;

    Ref<ScrollView> m_view;
    std::vector<Point> m_reports;
    bool m_scrolledInLastReport = false;

private:
    Point m_finger;
};

}  // namespace

// ---- Under the finger

TEST_F(ScrollViewTest, ContentGoesTheFingersWayFromWhereverItStands) {
    // Once the finger has left the tap radius, its whole way counts: 60 up from -700 gives -640,
    // with nothing taken off for the radius. A direction that is off leaves its coordinate as it
    // was, such as the 7 in "far outside". Without bouncing, content stops at the end it reaches,
    // but content that already stands beyond it at 90 is neither pushed farther nor pulled back.
    const struct {
        const char* what;
        ScrollDirection direction;
        bool bounces;
        Point from;
        Point way;
        Point expected;
    } cases[] = {
        {"up", ScrollDirection::Vertical, true, kTop, {5, 60}, {0, -640}},
        {"within the tap radius", ScrollDirection::Vertical, true, kTop, {0, 10}, kTop},
        {"sideways", ScrollDirection::Vertical, true, kTop, {100, 0}, kTop},
        {"past the end", ScrollDirection::Vertical, true, {0, -10}, {0, 250}, {0, 240}},
        {"to a hard end", ScrollDirection::Vertical, false, {0, -10}, {0, 250}, kEnd},
        {"from beyond a hard end", ScrollDirection::Vertical, false, {0, 90}, {0, 50}, {0, 90}},
        {"far outside", ScrollDirection::Horizontal, true, {-4400, 7}, {100, 0}, {-4300, 7}},
        {"both", ScrollDirection::Both, true, kTop, {-30, 40}, {-30, -660}},
        {"none", ScrollDirection::None, true, kTop, {100, 100}, kTop},
    };
    for (const auto& testCase : cases) {
        m_view->setDirection(testCase.direction);
        m_view->setBounces(testCase.bounces);
        m_view->setContentOffset(testCase.from);
        drag(testCase.way);
        const Point offset = m_view->contentOffset();
        EXPECT_NEAR(offset.x, testCase.expected.x, 0.01) << testCase.what;
        EXPECT_NEAR(offset.y, testCase.expected.y, 0.01) << testCase.what;
        // Content left outside its ends would go back by itself and disturb the next case.
        m_view->stopScrolling();
    }
}

TEST_F(ScrollViewTest, ContentSticksToTheFingerInAScaledWindowToo) {
    m_scene->setScale(0.5f);
    // At half scale 40 on the screen are 80 in the content, so -700 becomes -620.
    drag({0, 40});
    EXPECT_NEAR(m_view->contentOffset().y, -620, 0.01);
}

TEST_F(ScrollViewTest, ADragTakesThePressFromTheButtonUnderIt) {
    // Stands under the middle of the screen: 140 + 100 = 240 across and 250 - 700 + 850 = 400 up.
    control(m_view->container(), "row", 100, 850);
    TestDriver::tap(240, 400);
    EXPECT_EQ(heard(), "row");
    drag({0, 40});
    EXPECT_EQ(heard(), "");
}

TEST_F(ScrollViewTest, WhoeverTouchesAFastListCatchesItAndPressesNothing) {
    // Close rows, so that there is something to press wherever the list is caught.
    for (float y = 0; y <= 1000; y += 50) control(m_view->container(), "row", 100, y);
    swipe({0, 150}, 5);
    lift();
    TestDriver::frames(5);
    // This touch stops the list and is spent on that, so the row under it stays silent, while the
    // tap at the end, on a resting list, presses one.
    TestDriver::touchDown(240, 400);
    TestDriver::frame();
    const Point caught = m_view->contentOffset();
    TestDriver::frames(5);
    EXPECT_EQ(m_view->contentOffset(), caught);
    TestDriver::touchUp(240, 400);
    TestDriver::frames(kLongEnough);
    // Releasing must not set it going again; half a unit leaves room for rounding to a whole one.
    EXPECT_NEAR(m_view->contentOffset().y, caught.y, 0.5);
    EXPECT_EQ(heard(), "");
    TestDriver::tap(240, 400);
    EXPECT_EQ(heard(), "row");
}

TEST_F(ScrollViewTest, WhatTheWindowCutsOffTakesNoTouch) {
    // Its centre is at 250 - 700 + 1050 = 600 on the screen, above the window's upper edge at 550.
    control(m_view->container(), "above the window", 100, 1050);
    TestDriver::tap(240, 590);
    EXPECT_EQ(heard(), "");
    m_view->setClips(false);
    TestDriver::tap(240, 590);
    EXPECT_EQ(heard(), "above the window");
}

TEST_F(ScrollViewTest, ForgetsATouchWhenItLeavesTheStage) {
    swipe({0, 60});
    // The finger is still down here. Its release comes when the view is back, and must neither
    // move the content nor keep the next finger from dragging it.
    m_view->removeFromParent(false);
    m_scene->addChild(m_view);
    lift();
    m_view->setContentOffset({0, -500});
    drag({0, 40});
    EXPECT_NEAR(m_view->contentOffset().y, -460, 0.01);
}

// ---- After it

TEST_F(ScrollViewTest, AThrownListRunsOutAndIsReportedWhereItStays) {
    swipe({0, 200});
    lift();
    const Point released = m_view->contentOffset();
    EXPECT_NEAR(released.y, -500, 0.01) << "the release itself moves nothing";
    // The list is about to glide on, yet a throw doesn't count as scrolling here.
    EXPECT_FALSE(m_view->isScrolling());
    TestDriver::frames(kLongEnough);
    const Point end = m_view->contentOffset();
    EXPECT_GT(end.y, released.y + 100);
    // A throw comes to rest on a whole number, and that rounded place is the one reported last.
    EXPECT_EQ(end.y, std::round(end.y));
    EXPECT_EQ(m_reports.back(), end);
    for (size_t i = 2; i < m_reports.size(); ++i) EXPECT_NE(m_reports[i], m_reports[i - 1]);
    // Once at rest, the list has nothing more to report.
    m_reports.clear();
    TestDriver::frames(10);
    EXPECT_TRUE(m_reports.empty());
}

TEST_F(ScrollViewTest, FromBeyondAnEndItComesBackExactlyOnceToTheEnd) {
    // Two cases start their throw inside the content and run over an end, one for each end; the
    // pull is released at 80, already outside. Frames of 0.4 s check that a big time step doesn't
    // jump past the end or report it twice.
    const struct {
        const char* what;
        Point from;
        Point way;
        int frames;
        Point end;
        float frameTime;
    } cases[] = {
        {"pulled past the end", {0, -20}, {0, 100}, 60, kEnd, 1.f / 60},
        {"thrown past the end", {0, -300}, {0, 200}, 3, kEnd, 1.f / 60},
        {"thrown past the top", {0, -500}, {0, -150}, 3, kTop, 1.f / 60},
        {"with long frames", {0, -300}, {0, 200}, 3, kEnd, 0.4f},
    };
    for (const auto& testCase : cases) {
        m_view->setContentOffset(testCase.from);
        swipe(testCase.way, testCase.frames);
        // The swipe may touch the end on its way out: pulling from -20 by 100 in 60 steps is at 0
        // after step 12. Just the reports after the release are counted.
        m_reports.clear();
        lift();
        TestDriver::frames(kLongEnough, testCase.frameTime);
        EXPECT_EQ(m_view->contentOffset(), testCase.end) << testCase.what;
        EXPECT_EQ(std::count(m_reports.begin(), m_reports.end(), testCase.end), 1)
            << testCase.what << ": lists ask for their next page at the end";
    }
}

TEST_F(ScrollViewTest, ContentLowerThanTheWindowRestsAtTheTopOrAtTheBottom) {
    m_view->setContentSize({100, 120});
    m_view->setDirection(ScrollDirection::Both);
    for (const bool atBottom : {false, true}) {
        m_view->setRestsAtBottom(atBottom);
        drag({40, 60});
        TestDriver::frames(kLongEnough);
        // The window is 300 high and the content 120, so resting at the top means an offset of
        // 180. Across, it returns to 0 in both cases.
        EXPECT_EQ(m_view->contentOffset(), (Point{0, atBottom ? 0.f : 180.f}));
    }
}

TEST_F(ScrollViewTest, OnlyAReleasedDragSetsContentInMotion) {
    // Past the end, where a released drag would be drawn back, so any motion that starts by
    // mistake shows.
    const Point beyond{0, 50};
    const struct {
        const char* what;
        std::function<void()> act;
    } cases[] = {
        {"a tap", [this] { TestDriver::tap(240, 400); }},
        {"a cancelled drag",
         [this] {
             swipe({0, 100}, 3);
             TestDriver::touchCancel();
             TestDriver::frame();
         }},
        {"a drag whose motion is unscheduled",
         [this] {
             swipe({0, 100}, 3);
             lift();
             // The motion after a release is scheduled on the view, so this ends it and the
             // content stays outside.
             m_view->unscheduleAll();
         }},
        {"a drag that code has overruled",
         [this] {
             swipe({0, 100}, 3);
             lift();
             // A new offset from code also ends the motion under way, otherwise the content would
             // leave 70 for the end.
             m_view->setContentOffset({0, 70});
         }},
    };
    for (const auto& testCase : cases) {
        m_view->setContentOffset(beyond);
        testCase.act();
        const Point offset = m_view->contentOffset();
        TestDriver::frames(kLongEnough);
        EXPECT_EQ(m_view->contentOffset(), offset) << testCase.what;
    }
}

// ---- By code

TEST_F(ScrollViewTest, AnAnimatedScrollEndsOnItsTargetAndSaysSo) {
    // Not a whole number: unlike a throw, an animated scroll must arrive exactly where it was
    // sent.
    const Point target{0, -123.4f};
    m_view->scrollTo(target, 0.3f);
    EXPECT_TRUE(m_view->isScrolling());
    TestDriver::frames(10);
    EXPECT_TRUE(m_view->isScrolling());
    EXPECT_NE(m_view->contentOffset(), target);
    TestDriver::frames(10);
    EXPECT_EQ(m_view->contentOffset(), target);
    EXPECT_EQ(m_reports.back(), target);
    // When the delegate hears of the target, the scroll is already over, so it can start the next
    // one from there.
    EXPECT_FALSE(m_scrolledInLastReport);

    m_view->scrollTo(kEnd, 0.3f);
    m_view->removeFromParent();  // with its actions
    EXPECT_FALSE(m_view->isScrolling());
    // Without a duration it jumps at once, even with the view off the stage, where no frame would
    // move it.
    m_view->scrollTo(kTop, 0);
    EXPECT_EQ(m_view->contentOffset(), kTop);
}

TEST_F(ScrollViewTest, ReportsEachRealMoveAndNothingElse) {
    // The same offset, a new size, the same container and a tap: none of these moves the content,
    // so there is nothing to report.
    m_view->setContentOffset(kTop);
    m_view->setContentSize({200, 2000});
    m_view->setContainer(m_view->container());
    TestDriver::tap(240, 400);
    TestDriver::frames(10);
    EXPECT_TRUE(m_reports.empty());
    m_view->setContentOffset({0, -100});
    // Moving the container directly is a real move as well and is reported like one made through
    // the view.
    m_view->container()->setPosition(0, -200);
    TestDriver::frames(2);
    EXPECT_EQ(m_reports, (std::vector<Point>{{0, -100}, {0, -200}}));
}

TEST_F(ScrollViewTest, AContainerLeavesAndComesBackAsItWas) {
    // Held here because the view lets go of a container that is replaced.
    const Ref<Node> first = m_view->container();
    const Ref<Node> second = adopt(new ColorLayer);
    second->setContentSize({200, 400});
    second->setTag(111);
    // Goes into the container, not the view itself, as the count of 1 below shows.
    m_view->addChild(Node::create());
    m_view->setContainer(second);
    m_view->setContainer(nullptr);
    // Null is ignored, so the second container is still in place.
    EXPECT_EQ(m_view->childByTag(111), second);
    EXPECT_EQ(first->parent(), nullptr);
    EXPECT_EQ(m_view->contentSize(), (Size{200, 400}));
    // The content has changed its size, but the view still takes up its window.
    EXPECT_EQ(m_view->boundingBox(), Rect(140, 250, 200, 300));
    m_view->setContainer(first);
    // The offset is the container's own position, so it comes back with it.
    EXPECT_EQ(m_view->contentOffset(), kTop);
    EXPECT_EQ(first->children().count(), 1);
    m_view->removeAllChildren();
    // Empties the container but leaves it in the view.
    EXPECT_EQ(first->children().count(), 0);
    EXPECT_EQ(first->parent(), m_view);
}

// ---- As a base class

namespace {

/// Turns pages: it decides itself where a released drag goes.
class Pages : public ScrollView {
public:
    explicit Pages(std::function<void(const std::string&)> hear) {
        // Added before the view is set up. It returns false, so it hears the touch without
        // claiming it and the view still gets its turn.
        TouchListener* listener = TouchListener::create(true);
        listener->onBegan = [hear](Touch*) {
            hear("constructor's");
            return false;
        };
        Dispatcher::instance()->add(listener, this);
    }
    // A touch during the turn of a page is refused, so it can't disturb the animation.
    bool onTouchBegan(Touch* touch) override { return !isScrolling() && ScrollView::onTouchBegan(touch); }
    void onTouchEnded(Touch* touch) override {
        ScrollView::onTouchEnded(touch);
        // Must follow the base class, which starts the throw or the return; before it there would
        // be nothing to stop, and the content would be moved from two sides.
        unscheduleAll();
        // A touch that ended where it began was a tap and turns nothing.
        if (touch->location() != touch->startLocation()) scrollTo({-2000, 0}, 0.2f);
    }
};

}  // namespace

TEST_F(ScrollViewTest, ASubclassCanTurnPagesFarOutsideTheContent) {
    m_view->removeFromParent();
    const Ref<Pages> pages = adopt(new Pages([this](const std::string& who) { hear(who); }));
    pages->initWithView({480, 800}, nullptr);
    pages->setDirection(ScrollDirection::Horizontal);
    m_scene->addChild(pages);
    // At -2000 it stands at x = 240, in the middle of the screen. No content size is set, so this
    // is far outside the ends, and still nothing pulls it back.
    control(pages->container(), "on page 5", 2240);
    listen(pages, "later", Ignores);
    swipe({-150, 0}, 3);
    lift();
    EXPECT_EQ(heard(), "constructor's later") << "before the view's own";
    TestDriver::frames(20);
    EXPECT_EQ(pages->contentOffset(), (Point{-2000, 0}));
    TestDriver::tap(240, 400);
    EXPECT_EQ(heard(), "constructor's later on page 5");
}

TEST(ScrollViewDrawing, ClipsToItsWindowWithinTheClipAroundIt) {
    TestDriver::start();
    const Ref<Scene> scene = Scene::create();
    Director::instance()->runFirstScene(scene);
    // Covers 100 to 300 both ways. The inner view would cover 200 to 400, so 200 to 300 is left of
    // it.
    ScrollView* outer = ScrollView::create({200, 200});
    outer->setPosition(100, 100);
    scene->addChild(outer);
    outer->addChild(ColorLayer::create({255, 0, 0}, 480, 800));
    ScrollView* inner = ScrollView::create({200, 200});
    inner->setPosition(100, 100);
    inner->addChild(ColorLayer::create({0, 255, 0}, 480, 800));
    outer->addChild(inner);
    // Drawn after the inner view, at 200 to 220 across and 100 to 120 up, below the inner window.
    // It shows only if the outer clip is back in force by then.
    ColorLayer* last = ColorLayer::create({0, 0, 255}, 20, 20);
    last->setPosition(100, 0);
    outer->addChild(last);
    // Outside both windows and drawn last, so it needs clipping to be off again.
    scene->addChild(ColorLayer::create({255, 255, 255}, 20, 20));
    TestDriver::frame();
    const struct {
        float x, y;
        Color4 color;
    } cases[] = {
        {90, 150, {0, 0, 0}},  {150, 150, {255, 0, 0}}, {250, 250, {0, 255, 0}},   {350, 250, {0, 0, 0}},
        {250, 350, {0, 0, 0}}, {210, 110, {0, 0, 255}}, {10, 10, {255, 255, 255}},
    };
    for (const auto& [x, y, color] : cases) EXPECT_EQ(TestDriver::colorAt(x, y), color) << x << ", " << y;
    EXPECT_FALSE(Window::instance()->isScissorOn());
}
