/*
 * Drags, taps and scrolls a PageScrollView of three pages, 480 by 400 each, and follows its page,
 * its offset and what its delegate hears. show() puts the view on the screen and has to run before
 * a finger is used; drag() moves one and gives the view time to come to rest. Sideways a page
 * turns after a quarter of its width, upwards after half its height.
 */
#include "libs/uiExtension/PageScrollView.h"

#include <gmock/gmock.h>

#include "libs/uiExtension/PageScrollViewDelegate.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using engine::ScrollDirection;
using engine::TestDriver;
using testing::ElementsAre;
using testing::IsEmpty;

namespace {

class Owner : public engine::Object, public PageScrollViewDelegate {
public:
    void scrollViewChangePage(PageScrollView*, int from, int to) override {
        turns.push_back(std::to_string(from) + " to " + std::to_string(to));
    }
    void scrollViewClickPage(PageScrollView*, int) override { ++clicks; }
    void scrollViewScroll(PageScrollView*) override {}

    std::vector<std::string> turns;
    int clicks = 0;
};

class PageScrollViewTest : public testing::Test {
protected:
    PageScrollViewTest() { TestDriver::start(); }

    void show(ScrollDirection direction) {
        view->setViewSize({480, 400});
        view->setDirection(direction);
        view->setContainer(engine::Layer::create(), 3);
        view->setDelegate(owner);
        engine::Scene* scene = engine::Scene::create();
        scene->addChild(view);
        engine::Director::instance()->runFirstScene(scene);
        TestDriver::frame();
    }

    /// The finger rests before it leaves, so that speed plays no part.
    void drag(float x, float y) {
        const engine::Point start{240, 200};
        constexpr int kSteps = 5;
        TestDriver::touchDown(start.x, start.y);
        // drag(-100, 0) passes x 220, 200, 180 and 160 and rests at 140, a frame each, before the
        // finger leaves from the same place.
        for (int i = 1; i <= kSteps; ++i) {
            TestDriver::touchMove(start.x + x * i / kSteps, start.y + y * i / kSteps);
            TestDriver::frame();
        }
        TestDriver::touchUp(start.x + x, start.y + y);
        TestDriver::frames(60);
    }

    engine::Ref<Owner> owner = engine::adopt(new Owner);
    engine::Ref<PageScrollView> view = PageScrollView::create();
};

}  // namespace

TEST_F(PageScrollViewTest, TurnsSidewaysAfterAQuarterOfAPage) {
    show(ScrollDirection::Both);
    // Each drag starts on the page that the one before left. A quarter is 120 points: -100 stays
    // on 0, -130 turns to 1, 100 stays there, -130 turns to 2. There -200 finds no further page,
    // and twice 130 leads back to 0, where 200 does nothing.
    const struct {
        float way;
        int page;
    } drags[] = {{-100, 0}, {-130, 1}, {100, 1}, {-130, 2}, {-200, 2}, {130, 1}, {130, 0}, {200, 0}};
    for (const auto& [way, page] : drags) {
        drag(way, 0);
        EXPECT_EQ(view->getCurPage(), page) << "after " << way;
        EXPECT_EQ(view->contentOffset(), engine::Point(-480.f * page, 0)) << "after " << way;
    }
    // Eight drags but four turns: one that ends on the page where it began isn't reported.
    EXPECT_THAT(owner->turns, ElementsAre("0 to 1", "1 to 2", "2 to 1", "1 to 0"));
}

TEST_F(PageScrollViewTest, TurnsUpAfterHalfAPage) {
    show(ScrollDirection::Vertical);
    // Half of 400 is 200, so 190 falls back and 210 turns. Upwards the offset grows by 400 for a
    // page, while sideways it falls by 480.
    drag(0, 190);
    EXPECT_EQ(view->contentOffset(), engine::Point(0, 0));
    drag(0, 210);
    EXPECT_EQ(view->contentOffset(), engine::Point(0, 400));
    drag(0, -190);
    EXPECT_EQ(view->contentOffset(), engine::Point(0, 400));
    EXPECT_THAT(owner->turns, ElementsAre("0 to 1"));
}

TEST_F(PageScrollViewTest, TakesNoFingerOnItsWay) {
    show(ScrollDirection::Horizontal);
    view->scrollToPage(7);
    EXPECT_EQ(view->contentOffset(), engine::Point(-960, 0)) << "the last one, at once";
    // Starts a slide from page 2 to 1. Until it ends, scrollToPage(0) and the tap are ignored, so
    // the view arrives at -480.
    view->scrollToPrePage();
    view->scrollToPage(0);
    TestDriver::tap(240, 200);
    EXPECT_EQ(owner->clicks, 0) << "on its way";
    TestDriver::frames(60);
    EXPECT_EQ(view->contentOffset(), engine::Point(-480, 0));

    TestDriver::tap(240, 600);
    EXPECT_EQ(owner->clicks, 1) << "beside it, too";
    TestDriver::touchDown(240, 200);
    TestDriver::touchMove(350, 200);
    TestDriver::frame();
    TestDriver::touchCancel();
    TestDriver::frames(60);
    EXPECT_EQ(view->getCurPage(), 1) << "a cancelled drag turns no page";
}

TEST_F(PageScrollViewTest, StandsStillWithoutPages) {
    show(ScrollDirection::Horizontal);
    // Takes the place of the three pages from show(). Without pages, neither the drag nor the two
    // calls may move the view or reach the delegate.
    view->setContainer(engine::Layer::create(), 0, 0);
    drag(-200, 0);
    view->scrollToNextPage();
    view->scrollToPrePage();
    EXPECT_EQ(view->getCurPage(), 0);
    EXPECT_EQ(view->contentOffset(), engine::Point(0, 0));
    EXPECT_THAT(owner->turns, IsEmpty());
}
