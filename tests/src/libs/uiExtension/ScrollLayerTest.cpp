/*
 * Swipes through a ScrollLayer with three pages and checks where it settles, what its delegate
 * hears and what happens when pages go. The layer follows a finger once it has moved 30 points;
 * from there, 100 more turn a page. Frames have to pass after a swipe before the result is looked
 * at, as the layer slides to its page.
 */
#include "libs/uiExtension/ScrollLayer.h"

#include <gmock/gmock.h>

#include "libs/uiExtension/ScrollLayerDelegate.h"
#include "platform/engine/base/Array.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using engine::Layer;
using engine::TestDriver;
using testing::ElementsAre;

namespace {

class Owner : public engine::Object, public ScrollLayerDelegate {
public:
    void scrollLayerScrollingStarted(ScrollLayer*) override { events.push_back("slides"); }
    void scrollLayerScrolledToPageNumber(ScrollLayer*, unsigned page) override {
        events.push_back("page " + std::to_string(page));
    }
    // Hands the events over and empties the list, so each check sees only what came since the last
    // one.
    std::vector<std::string> takeEvents() { return std::exchange(events, {}); }

private:
    std::vector<std::string> events;
};

class ScrollLayerTest : public testing::Test {
protected:
    ScrollLayerTest() {
        TestDriver::start();
        layer->setTouchEnabled(true);
        for (int i = 0; i < 3; ++i) layer->addPage(Layer::create());
        engine::Scene* scene = engine::Scene::create();
        scene->addChild(layer);
        engine::Director::instance()->runFirstScene(scene);
        TestDriver::frames(30);
        layer->setDelegate(owner);
    }

    /// Moves the finger 30 points, until the layer follows, and then `way` points more.
    void swipe(float way) {
        // The start leaves room for the way: swipe(-330) goes from 400 over 370 and 205 to 40,
        // swipe(300) from 80 over 110 and 260 to 410.
        const float start = way < 0 ? 400 : 80;
        const float slides = start + std::copysign(30.f, way);
        TestDriver::touchDown(start, 400);
        TestDriver::touchMove(slides, 400);
        TestDriver::touchMove(slides + way / 2, 400);
        TestDriver::touchMove(slides + way, 400);
        TestDriver::touchUp(slides + way, 400);
        TestDriver::frames(30);
    }

    engine::Ref<Owner> owner = engine::adopt(new Owner);
    engine::Ref<ScrollLayer> layer = ScrollLayer::create();
};

}  // namespace

TEST_F(ScrollLayerTest, TurnsAfterAHundredPoints) {
    // A swipe that turns nothing still reports the page it falls back to. One of -330, more than
    // three times the way needed, still turns a single page.
    swipe(-99);
    EXPECT_THAT(owner->takeEvents(), ElementsAre("slides", "page 0"));
    swipe(-100);
    EXPECT_THAT(owner->takeEvents(), ElementsAre("slides", "page 1"));
    EXPECT_EQ(layer->position(), engine::Point(-480, 0));
    swipe(-330);
    EXPECT_THAT(owner->takeEvents(), ElementsAre("slides", "page 2"));
    swipe(-300);
    EXPECT_THAT(owner->takeEvents(), ElementsAre("slides", "page 2")) << "there is no other";
    swipe(300);
    EXPECT_THAT(owner->takeEvents(), ElementsAre("slides", "page 1"));
}

TEST_F(ScrollLayerTest, PressesNothingWithASwipe) {
    int presses = 0;
    engine::Button* button = engine::Button::create("pet", engine::kGameFont, 20);
    button->setPreferredSize({300, 300});
    button->setPosition(240, 400);
    button->addHandler(
        button, [&presses](engine::Object*, engine::ControlEvent) { ++presses; },
        engine::ControlEvent::TouchUpInside);
    layer->getPages()[0]->addChild(button);
    // Shows that the button works; otherwise a count that stays the same below would prove
    // nothing. The second finger moves 35 points, enough for the layer to follow.
    TestDriver::tap(button);
    EXPECT_EQ(presses, 1);
    TestDriver::touchDown(240, 400);
    TestDriver::touchMove(205, 400);
    TestDriver::touchUp(205, 400);
    TestDriver::frame();
    EXPECT_EQ(presses, 1);
}

TEST_F(ScrollLayerTest, KeepsItsFirstPageUnderAFingerThatPullsItAway) {
    TestDriver::touchDown(100, 400);
    TestDriver::touchMove(140, 400);
    // The layer follows from 140, so the finger pulls it 380 - 140 = 240 points. Without a margin
    // the first page stays at 0; with one, a quarter of the way, 60, gets through.
    TestDriver::touchMove(380, 400);
    TestDriver::frame();
    EXPECT_EQ(layer->x(), 0);
    layer->setMarginOffset(120);
    // The finger stays where it is, but the move lets the layer work out its place with the new
    // margin.
    TestDriver::touchMove(380, 400);
    TestDriver::frame();
    EXPECT_EQ(layer->x(), 60) << "240 points, of which a quarter counts";
    TestDriver::touchCancel();
    TestDriver::frame();
    EXPECT_EQ(layer->x(), 0);
}

TEST_F(ScrollLayerTest, StaysOnAPageWhenPagesGo) {
    layer->selectPage(2);
    // With the last page gone, the layer settles on the one before. Neither a move to page 2,
    // which no longer exists, nor removing a layer that was never added changes that.
    layer->removePageWithNumber(2);
    TestDriver::frames(30);
    EXPECT_EQ(layer->position(), engine::Point(-480, 0));
    layer->moveToPage(2);
    layer->removePage(Layer::create());
    EXPECT_EQ(layer->getCurrentScreen(), 1u);

    layer->removePageWithNumber(0);
    // Not a repetition: the numbers move up, so this takes the page that was number 1.
    layer->removePageWithNumber(0);
    swipe(-200);
    EXPECT_EQ(layer->getTotalScreens(), 0u);
    EXPECT_EQ(layer->getCurrentScreen(), 0u);
}

TEST_F(ScrollLayerTest, TakesAnArrayThatIsGivenAway) {
    const int before = engine::Object::liveObjects();
    auto* pages = new engine::Array;
    pages->add(Layer::create());
    pages->add(Layer::create());
    // The array is not released here, because nodeWithLayers() takes it over. With 80 as the
    // second argument the next page lies at 480 - 80 = 400.
    EXPECT_EQ(ScrollLayer::nodeWithLayers(pages, 80)->getPages()[1]->x(), 400);
    EXPECT_EQ(ScrollLayer::nodeWithLayers(nullptr, 0)->getTotalScreens(), 0u);
    // Objects from create() can live until the pool is drained; only then does the count show
    // whether one is left over.
    TestDriver::drainPool();
    EXPECT_EQ(engine::Object::liveObjects(), before);
}
