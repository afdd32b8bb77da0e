/*
 * Checks the queue of short messages: they wait as hidden children of the scene, become visible
 * one after the other, and are removed when their time is up. The fixture moves the clock and the
 * frames on together, and counts visible and hidden children to tell who is shown and who waits.
 */
#include "game/view/widget/Toasts.h"

#include <gmock/gmock.h>

#include "game/view/scene/SceneLayer.h"
#include "platform/engine/base/Clock.h"
#include "platform/engine/text/Label.h"
#include "tests/support/ViewTest.h"

using engine::Clock;
using engine::TestDriver;

namespace {

class ToastsTest : public ViewTest {
protected:
    ToastsTest() : ViewTest(engine::Window::Kind::NoGl) {
        engine::Label::create("字", engine::kGameFont, 25);  // loads the font, while the clock goes on
    }
    // The clock is shared, so it goes back to system time for whatever runs next.
    ~ToastsTest() override { Clock::useSystemTime(); }

    // The clock jumps the whole way first, then the frames follow. Pass multiples of 10: 55 would
    // move the clock by 55 ms but run only 5 frames.
    static void pass(int millis) {
        Clock::advanceMillis(millis);
        TestDriver::frames(millis / 10, 0.01f);
    }

    int toasts(bool visible) const {
        int count = 0;
        for (const engine::Node* node : scene->children()) count += node->isVisible() == visible;
        return count;
    }
    int waiting() const { return toasts(false); }
    int shown() const { return toasts(true); }
};

}  // namespace

TEST_F(ToastsTest, ShowOneAfterTheOtherAndGo) {
    for (const char* text : {"得到 烤苹果 x3", "", "得到 风铃草 x1", "背包已满"}) Toasts::showToastText(text);
    EXPECT_EQ(waiting(), 3) << "an empty text is none";
    pass(50);
    EXPECT_EQ(shown(), 1);
    pass(500);
    EXPECT_EQ(shown(), 1);
    pass(300);
    EXPECT_EQ(shown(), 2) << "the next comes 800 ms later, over the first";
    pass(800);
    // By now 1650 ms have passed: the first left at about 1500 and the third came at about 1600,
    // which leaves two.
    EXPECT_EQ(waiting(), 0);
    EXPECT_EQ(shown(), 2) << "each stays for a second and a half";
    pass(1600);
    EXPECT_TRUE(scene->children().isEmpty());
}

TEST_F(ToastsTest, ComeInFrontOfOpenWindows) {
    Toasts::showToastText("兑换成功");
    engine::Node* window = engine::Label::create("窗", engine::kGameFont, 25);
    scene->addChild(window, SceneLayer::Foreground);
    // Children stand in drawing order, so a window at the beginning lies behind the toast.
    EXPECT_EQ(*scene->children().begin(), window);
}

TEST_F(ToastsTest, WaitForNobodyLongGone) {
    Toasts::showToastText("一");
    pass(2000);
    Toasts::showToastText("二");
    pass(50);
    EXPECT_EQ(shown(), 1);

    constexpr int kHour = 3'600'000;
    Clock::advanceMillis(-kHour);
    // The second toast has to leave before the third is counted. If the wait were reckoned from
    // the second's time, now an hour ahead, the third would stay hidden.
    pass(1600);
    Toasts::showToastText("三");
    pass(50);
    EXPECT_EQ(shown(), 1) << "the clock was set back";
}

TEST_F(ToastsTest, NeedTheirPictures) {
    engine::Files::setPackageRoot("/nowhere");
    Toasts::showToastText("一");
    EXPECT_TRUE(scene->children().isEmpty());
}
