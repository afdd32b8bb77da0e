/*
 * Issues quads and lines to the Renderer and checks that they appear in the order of issue,
 * however they are grouped on the way to GL. Drawing may be held back, so clipping, matrix and
 * texture have to count as they were when a command was issued. Reading a pixel or calling flush
 * brings out what is pending, and the counters tell how well commands were merged.
 */
#include <GLES2/gl2.h>

#include "platform/engine/draw/Draw.h"
#include "tests/platform/engine/draw/FrameTest.h"

using namespace engine;

namespace {

class RenderOrderTest : public FrameTest {
protected:
    /// 10 points wide.
    static void square(const Point& corner, Texture* texture, const BlendFunc& blend = {}) {
        const Quad quad = Quad::of({corner, {10, 10}}, {0, 0, 1, 1}, {});
        Renderer::instance()->draw(texture->glName(), {&quad, 1}, blend);
    }
};

}  // namespace

TEST_F(RenderOrderTest, ShowsHundredsOfSquaresWithLinesAndClippingBetweenThem) {
    const Ref<Texture> red = plain(kRed), green = plain(kGreen);
    Window* window = Window::instance();
    Draw::setColor(kBlue);
    Draw::setLineWidth(4);
    constexpr int kColumns = 30, kSquares = 600;
    const auto corner = [](int i) {
        // Integer division picks the row: 30 columns of 16 fill the 480 points, and 600 squares
        // make 20 rows. A pair of squares spans 14 points, so neighbours never overlap.
        return Point{static_cast<float>(i % kColumns * 16), static_cast<float>(i / kColumns * 16)};
    };
    for (int i = 0; i < kSquares; ++i) {
        const Point at = corner(i);
        window->setScissorOn(i % 3 == 0);  // every third one keeps its left half only
        window->setScissor(at.x, at.y, 5, 10);
        square(at, i % 2 ? red : green);
        // Width 4 around y + 5 covers y + 3 to y + 6. It hides the first square there and is
        // itself hidden from x + 4 on by the second.
        Draw::line({at.x, at.y + 5}, {at.x + 10, at.y + 5});
        square(at + Point{4, 4}, i % 2 ? green : red);  // over the line's right half
    }
    window->setScissorOn(false);

    for (int i = 0; i < kSquares; ++i) {
        const Point p = corner(i);
        const Color4& lower = i % 2 ? kRed : kGreen;
        const Color4& upper = i % 2 ? kGreen : kRed;
        ASSERT_EQ(at(p.x, p.y), lower) << i;
        ASSERT_EQ(at(p.x + 1, p.y + 5), kBlue) << i;
        ASSERT_EQ(at(p.x + 4, p.y + 5), upper) << i;
        // Clipping is 5 wide, so x + 4 is the last column kept and x + 8 stays black on every
        // third one.
        ASSERT_EQ(at(p.x + 8, p.y + 5), i % 3 == 0 ? kBlack : upper) << i;
    }
    EXPECT_EQ(Renderer::instance()->commandsDrawn(), 3 * kSquares);
}

TEST_F(RenderOrderTest, MergesNeighboursThatShareTheirState) {
    const Ref<Texture> red = plain(kRed), green = plain(kGreen);
    Renderer* renderer = Renderer::instance();
    const Transform moved{1, 0, 0, 1, 50, 0};
    for (int i = 0; i < 20; ++i) {
        // The matrices add up: the squares land at 50, 100, 150 and so on, the eighth at 400.
        renderer->pushTransform(moved);  // places differ, state doesn't
        square({}, red);
    }
    for (int i = 0; i < 20; ++i) renderer->popTransform();
    square({}, green);
    square({}, green, {770, 1});
    renderer->flush();
    // One call for the twenty red squares, one for the other texture and one for the other
    // blending.
    EXPECT_EQ(renderer->glCallsDrawn(), 3);
    EXPECT_EQ(at(400, 5), kRed);
}

TEST_F(RenderOrderTest, DrawsMoreQuadsThanOneCallCanIndex) {
    const Ref<Texture> red = plain(kRed, 1, 1), green = plain(kGreen, 1, 1);
    // Sixteen-bit indices reach 65536 vertices, or 16384 quads of four, so 40000 quads have to be
    // split.
    constexpr int kQuads = 40000;
    std::vector<Quad> quads;
    for (int i = 0; i < kQuads; ++i) {
        const Rect place(static_cast<float>(i % 400), static_cast<float>(i / 400), 1, 1);
        quads.push_back(Quad::of(place, {0, 0, 1, 1}, {}));
    }
    // Leaves a quad pending with another texture, so the big draw does not begin with an empty
    // renderer. It stands right of the 400 columns tested.
    square({450, 0}, green);
    Renderer::instance()->draw(red->glName(), quads);
    for (int i = 0; i < kQuads; i += 7) {
        ASSERT_EQ(at(static_cast<float>(i % 400), static_cast<float>(i / 400)), kRed) << i;
    }
    EXPECT_EQ(at(399, 99), kRed);
    EXPECT_EQ(at(399, 100), kBlack);
}

TEST_F(RenderOrderTest, TrustsNoStateThatTheGameLeft) {
    const Ref<Texture> white = plain(kWhite), half = plain({0, 0, 0, 128});
    square({}, white);
    Renderer::instance()->flush();
    // Changes GL behind the renderer's back. Left like this, the second square would be clipped
    // away at (5, 5) or fail to blend.
    glDisable(GL_BLEND);
    glBlendFunc(GL_ZERO, GL_ONE);
    glEnable(GL_SCISSOR_TEST);
    glScissor(0, 0, 1, 1);
    glUseProgram(0);
    square({}, half);
    // Black at alpha 128 leaves 255 - 128 = 127 of the white.
    EXPECT_EQ(at(5, 5), Color4(127, 127, 127));
    Renderer::instance()->beginFrame();
    EXPECT_EQ(at(5, 5), kBlack);
    EXPECT_EQ(glGetError(), 0u);
}

TEST_F(RenderOrderTest, KeepsWhatWasIssuedWithATextureThatIsGone) {
    // The only reference held here ends with this statement, while the quad may still be waiting
    // to be drawn.
    square({}, plain(kRed));
    TestDriver::drainPool();
    const Ref<Texture> next = plain(kGreen);  // GL gives it the same name
    square({20, 0}, next);
    EXPECT_EQ(at(5, 5), kRed);
    EXPECT_EQ(at(25, 5), kGreen);
}
