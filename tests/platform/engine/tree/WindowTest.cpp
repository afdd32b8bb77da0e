/*
 * Checks how the window maps design points to pixels, clips drawing, and is replaced by another
 * one while textures live on. The tests start windows of different sizes, paint far more than the
 * design, and examine a screenshot for what was let through. Design points count y upwards, the
 * screenshot's rows downwards.
 */
#include "platform/engine/tree/Window.h"

#include "platform/engine/draw/Draw.h"
#include "platform/engine/draw/Sprite.h"
#include "tests/platform/engine/draw/FrameTest.h"

using namespace engine;

namespace {

class WindowTest : public FrameTest {
protected:
    static void fillDesign() {
        // The rectangle reaches well past the design on all sides, so pixels that stay black were
        // kept so by the window and not by the shape.
        Renderer::instance()->beginFrame();
        Draw::solidRect({-1000, -1000}, {2000, 2000}, {1, 0, 0});
    }

    static Color4 pixelAt(const Image* shot, int column, int row) {
        // Pixels are four bytes each, in rows from the top without gaps between them.
        const uint8_t* p = shot->pixels() + 4 * (row * shot->width() + column);
        return {p[0], p[1], p[2], p[3]};
    }
};

}  // namespace

TEST_F(WindowTest, FitsTheDesignIntoTheFrameByThePolicy) {
    struct Case {
        int policy;
        Size frame, visible;
        Rect filled;  // pixels, y down
        Point pixelsPerPoint;
    };
    // Stretch scales each axis by itself: 720 / 480 = 1.5 and 1280 / 800 = 1.6. Borders takes the
    // smaller scale for both: 800 * 1.5 = 1200 rows leave 80, so 40 above and 40 below. At 960 by
    // 800 the scale is 1, and 480 spare columns give 240 on either side. KeepHeight uses 1.6 and
    // shows 720 / 1.6 = 450 points of the width.
    const Case cases[] = {
        {Window::Stretch, {720, 1280}, {480, 800}, {0, 0, 720, 1280}, {1.5f, 1.6f}},
        {Window::Borders, {720, 1280}, {480, 800}, {0, 40, 720, 1200}, {1.5f, 1.5f}},
        {Window::Borders, {960, 800}, {480, 800}, {240, 0, 480, 800}, {1, 1}},
        {Window::KeepHeight, {720, 1280}, {450, 800}, {0, 0, 720, 1280}, {1.6f, 1.6f}},
    };
    Window* window = Window::instance();
    for (const Case& c : cases) {
        SCOPED_TRACE(testing::Message() << "policy " << c.policy << ", width " << c.frame.width);
        TestDriver::start(static_cast<int>(c.frame.width), static_cast<int>(c.frame.height));
        window->setDesignSize(480, 800, c.policy);
        EXPECT_EQ(window->frameSize(), c.frame);
        EXPECT_EQ(window->visibleOrigin(), Point());
        EXPECT_EQ(window->visibleSize(), c.visible);
        EXPECT_EQ(window->pixelsPerPoint(), c.pixelsPerPoint);
        // The upper left pixel of the filled area is the top of the design, y 800, and the lower
        // right one has y 0.
        EXPECT_EQ(window->frameToDesign(c.filled.origin), Point(0, 800));
        EXPECT_EQ(window->frameToDesign({c.filled.maxX(), c.filled.maxY()}), Point(c.visible.width, 0));
        EXPECT_EQ(window->designToFrame({0, 800}), c.filled.origin);

        fillDesign();
        const Ref<Image> shot = TestDriver::screenshot();
        const auto isFilled = [&](float x, float y) {
            return pixelAt(shot, static_cast<int>(x), static_cast<int>(y)) == kRed;
        };
        EXPECT_TRUE(isFilled(c.filled.minX(), c.filled.minY()));
        EXPECT_TRUE(isFilled(c.filled.maxX() - 1, c.filled.maxY() - 1));
        // The pixel diagonally before the filled area, clamped to the frame. With borders of 40
        // rows it is (0, 39) and must be black. Without borders it is (0, 0), the area's own first
        // pixel, and must be filled.
        const Point before{std::max(c.filled.minX() - 1, 0.f), std::max(c.filled.minY() - 1, 0.f)};
        EXPECT_EQ(isFilled(before.x, before.y), before == c.filled.origin) << "the borders stay black";
    }
}

TEST_F(WindowTest, ClipsInPoints) {
    Window* window = Window::instance();
    TestDriver::start(960, 1600);
    // At 960 by 1600 a point is two pixels wide and high. The clip covers columns 20 to 79 and,
    // counted from the bottom, pixels 40 to 119, which are the rows 1600 - 41 up to 1600 - 120.
    // The checks take two opposite corners and their neighbours just outside.
    window->setScissor(10, 20, 30, 40);
    window->setScissorOn(true);
    fillDesign();
    window->setScissorOn(false);
    const Ref<Image> shot = TestDriver::screenshot();
    EXPECT_EQ(pixelAt(shot, 20, 1600 - 41), kRed);
    EXPECT_EQ(pixelAt(shot, 79, 1600 - 120), kRed);
    EXPECT_EQ(pixelAt(shot, 19, 1600 - 41), kBlack);
    EXPECT_EQ(pixelAt(shot, 20, 1600 - 40), kBlack);
    EXPECT_EQ(pixelAt(shot, 80, 1600 - 120), kBlack);
    EXPECT_EQ(pixelAt(shot, 79, 1600 - 121), kBlack);
}

TEST_F(WindowTest, TexturesOutliveTheirGlContextHarmlessly) {
    const Ref<Sprite> sprite = Sprite::create(plain(kRed));
    // Ends the context in which the sprite's texture was made; the texture object survives with
    // the name 0.
    TestDriver::start(480, 800, Window::Kind::NoGl);
    EXPECT_EQ(sprite->texture()->glName(), 0u);
    const Ref<Sprite> withoutGl = Sprite::create(plain(kRed, 7, 5));
    EXPECT_EQ(withoutGl->contentSize(), Size(7, 5));
    Renderer::instance()->beginFrame();
    withoutGl->visit();
    // Without GL the drawing is still counted as a command, and the sprite still knows its size.
    EXPECT_EQ(Renderer::instance()->commandsDrawn(), 1);

    TestDriver::start();
    Renderer::instance()->beginFrame();
    const Ref<Texture> other = plain(kGreen);  // GL gives it the old one's name
    // If the old texture had kept its name, the sprite would now show the green of the new
    // texture. It draws nothing visible until it is given a texture of this context.
    sprite->visit();
    EXPECT_EQ(at(0, 0), kBlack);
    sprite->setTexture(other);
    sprite->visit();
    EXPECT_EQ(at(0, 0), kGreen);
}
