/*
 * Draws lines, outlines and filled shapes into a real frame and judges them by exact pixel
 * colours. Most checks count a colour over a whole screenshot, so a shape that is too wide, too
 * short or blended twice changes the number. Colour, line width and point size are set before the
 * shape that uses them.
 */
#include "platform/engine/draw/Draw.h"

#include "tests/platform/engine/draw/FrameTest.h"

using namespace engine;

namespace {

class DrawTest : public FrameTest {
protected:
    // Compares four bytes from r onwards, alpha included, so a pixel that is only nearly this
    // colour does not count.
    static int pixelsOf(const Color4& color) {
        const Ref<Image> shot = TestDriver::screenshot();
        int count = 0;
        for (int i = 0; i < shot->width() * shot->height(); ++i) {
            count += std::equal(&color.r, &color.r + 4, shot->pixels() + 4 * i);
        }
        return count;
    }
};

}  // namespace

TEST_F(DrawTest, LinesAreAsWideAsAskedWhateverTheScale) {
    Draw::setColor(kRed);
    Draw::setLineWidth(2);
    Renderer::instance()->pushTransform({10, 0, 0, 10, 0, 0});
    Draw::line({1, 5}, {11, 5});
    Renderer::instance()->popTransform();
    // The tenfold matrix stretches the length to 100 but not the width: two rows, 49 and 50.
    EXPECT_EQ(pixelsOf(kRed), 100 * 2);
    EXPECT_EQ(at(10, 49), kRed);
    EXPECT_EQ(at(109, 50), kRed);
}

TEST_F(DrawTest, LinesNeverVanishOnASmallFrame) {
    TestDriver::start(120, 200);
    Renderer::instance()->beginFrame();
    Draw::setColor(kRed);
    Draw::setLineWidth(1);
    for (int i = 0; i < 10; ++i) {
        const float y = 10.f + 37 * static_cast<float>(i);
        Draw::line({0, y}, {480, y});
    }
    EXPECT_EQ(pixelsOf(kRed), 10 * 120);
}

TEST_F(DrawTest, OutlinesLayATranslucentColourOnOnce) {
    Draw::setColor(Color4F(1, 1, 1, 0.5f));
    Draw::setLineWidth(4);
    Draw::rect({50, 50}, {20, 100});
    // The arguments are opposite corners, making 30 x 50. Width 4 lies half outside and half
    // inside: 34 x 54 less 26 x 46. A corner covered twice would be lighter and drop out of the
    // count.
    EXPECT_EQ(pixelsOf({128, 128, 128}), 34 * 54 - 26 * 46);
    Draw::circle({200, 200}, 50, 16);
    EXPECT_EQ(at(250, 200), Color4(128, 128, 128));
    EXPECT_EQ(at(200, 200), kBlack);
}

TEST_F(DrawTest, FillsShapes) {
    const Point triangle[] = {{0, 0}, {100, 0}, {0, 100}};
    Draw::solidPolygon(triangle, 3, {0, 1, 0});
    Draw::solidRect({120, 20}, {100, 0}, {0, 0, 1});
    Draw::setColor(kRed);
    Draw::setPointSize(6);
    Draw::point({300, 300});
    EXPECT_EQ(at(10, 10), kGreen);
    EXPECT_EQ(at(60, 60), kBlack);
    EXPECT_EQ(pixelsOf(kBlue), 400);
    EXPECT_EQ(pixelsOf(kRed), 36);
}
