/*
 * Drags the thumb of a slider and sets its value from code, and checks the values reported through
 * its change event. The pictures are written to a temporary folder first, since the slider is made
 * from files and takes its measures from them.
 */
#include "platform/engine/control/Slider.h"

#include "platform/engine/draw/Image.h"
#include "tests/platform/engine/input/InputTest.h"
#include "tests/support/TemporaryFolder.h"

using namespace engine;

namespace {

class SliderTest : public InputTest {
protected:
    SliderTest() {
        slider = Slider::create(picture(220, 10), picture(220, 10), picture(20, 30));
        slider->setPosition(240, 400);
        slider->addHandler(
            m_scene,
            [this](Object*, ControlEvent) { hear(std::to_string(static_cast<int>(slider->value()))); },
            ControlEvent::ValueChanged);
        m_scene->addChild(slider);
    }

    std::string picture(int width, int height) const {
        // Named by size, so equal sizes share a file; their content doesn't matter.
        const std::string path = m_folder.path(formatted("%ix%i.png", width, height));
        adopt(new Image(width, height))->savePng(path);
        return path;
    }

    const TemporaryFolder m_folder;
    Slider* slider;
};

}  // namespace

TEST_F(SliderTest, FollowsTheFingerAlongItsTrack) {
    slider->setMaximum(100);
    // The thumb's centre travels the track less its own width, 220 - 20 = 200, from x = 140 to
    // 340. So 240 gives 50, 290 gives 75, and 470 is held at 100.
    TestDriver::touchDown(240, 410);
    TestDriver::touchMove(241, 500);  // beside the track
    TestDriver::touchMove(290, 400);
    TestDriver::touchMove(470, 400);  // past its end
    TestDriver::touchUp(480, 400);
    TestDriver::frame();
    EXPECT_EQ(heard(), "50 50 75 100");
    // The thumb is 30 high and reaches up to 415, so 410 took hold of it and 420 doesn't.
    TestDriver::tap(240, 420);
    EXPECT_EQ(heard(), "") << "above the thumb";
}

TEST_F(SliderTest, ReportsEachChangeOnceAndStaysWithinItsEnds) {
    slider->setMaximum(100);
    slider->setValue(75);
    // An equal value is no change and isn't reported. Lowering the maximum below the value is one,
    // because it pulls the value down to 60.
    slider->setValue(75);
    slider->setValue(300);
    slider->setMaximum(60);
    slider->setValue(-5);
    EXPECT_EQ(heard(), "75 100 60 0");
}

TEST_F(SliderTest, IsNothingWithoutItsPictures) {
    EXPECT_EQ(Slider::create("missing.png", picture(220, 10), picture(20, 30)), nullptr);
}
