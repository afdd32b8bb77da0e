/*
 * Draws into off-screen targets and looks at the result in three ways: read back as an image,
 * shown as a node, and used as a bare texture. Colours in a target are stored multiplied by their
 * alpha, which decides how each way has to treat them. Every begin needs its end; pairs may be
 * nested, and each end returns to the surface and state that were current before.
 */
#include "platform/engine/draw/RenderTarget.h"

#include "platform/engine/draw/Draw.h"
#include "platform/engine/draw/Sprite.h"
#include "tests/platform/engine/draw/FrameTest.h"

using namespace engine;

namespace {

class RenderTargetTest : public FrameTest {
protected:
    static Color4 pixel(Image* image, int column, int row) {
        // Rows count from the top, unlike the points that at() takes.
        const uint8_t* p = image->pixels() + 4 * (row * image->width() + column);
        return {p[0], p[1], p[2], p[3]};
    }

    /// 20 x 20, red above and green below.
    static RenderTarget* redOverGreen() {
        RenderTarget* target = RenderTarget::create(20, 20);
        // Components run from 0 to 1 and larger ones saturate, so 255 gives the same full green as
        // 1 would.
        target->begin(0, 255, 0, 255);
        Draw::solidRect({0, 10}, {20, 20}, {1, 0, 0});
        target->end();
        return target;
    }
};

}  // namespace

TEST_F(RenderTargetTest, StandsUprightAsANodeAndInItsImageButOnItsHeadAsATexture) {
    RenderTarget* target = redOverGreen();
    Image* image = target->readImage();
    EXPECT_EQ(pixel(image, 0, 0), kRed);
    EXPECT_EQ(pixel(image, 0, 19), kGreen);

    target->setPosition(100, 100);
    target->visit();
    EXPECT_EQ(at(90, 109), kRed);
    EXPECT_EQ(at(90, 90), kGreen);
    EXPECT_EQ(at(110, 100), kBlack);

    target->texture()->drawAt({200, 200});
    // GL renders the bottom row first, while pictures are uploaded top row first. Drawn like a
    // picture, the target's texture is therefore upside down; the node and the image make up for
    // it.
    EXPECT_EQ(at(200, 219), kGreen);
    EXPECT_EQ(at(200, 200), kRed);
}

TEST_F(RenderTargetTest, IsTransparentAtFirstAndGivesBackWhatWasDrawnIntoIt) {
    const Color4 glass(200, 100, 40, 128);
    RenderTarget* target = RenderTarget::create(20, 20);
    EXPECT_EQ(pixel(target->readImage(), 3, 3), Color4(0, 0, 0, 0));
    target->begin(0, 0, 0, 0);
    Sprite* sprite = Sprite::create(plain(glass));
    sprite->setAnchor({0, 0});
    sprite->visit();
    target->end();

    const Color4 read = pixel(target->readImage(), 5, 15);
    // Over clear black, 200 at alpha 128 is stored as about 100, and reading divides it again: 100
    // * 255 / 128 is about 199. Hence the tolerance for colours but not for alpha.
    EXPECT_NEAR(read.r, glass.r, 2);
    EXPECT_NEAR(read.g, glass.g, 2);
    EXPECT_NEAR(read.b, glass.b, 2);
    EXPECT_EQ(read.a, glass.a);

    // Shown on the frame it looks as the sprite itself does.
    target->setAnchor({0, 0});
    target->visit();
    sprite->setPosition(100, 0);
    sprite->visit();
    const Color4 throughTarget = at(5, 5), direct = at(105, 5);
    EXPECT_NEAR(throughTarget.r, direct.r, 1);
    EXPECT_NEAR(throughTarget.b, direct.b, 1);
}

TEST_F(RenderTargetTest, ShowsThroughAQuadWhatWasDrawnIntoIt) {
    Sprite* glass = Sprite::create(plain({200, 100, 40, 128}));
    glass->setAnchor({0, 0});
    constexpr BlendFunc kMultiplied{1, 771};
    const struct {
        float alpha;
        BlendFunc blend;
    } targets[] = {{1, {}}, {0, kMultiplied}};
    for (const auto& [alpha, blend] : targets) {
        RenderTarget* target = RenderTarget::create(10, 10);
        target->begin(0, 0, 0, alpha);
        glass->visit();
        target->end();
        const Quad quad = Quad::of({100, 0, 10, 10}, {0, 0, 1, 1}, {});
        // Clears the frame, so that the second round does not blend over the first.
        Renderer::instance()->beginFrame();
        Renderer::instance()->draw(target->texture()->glName(), {&quad, 1}, blend);
        glass->visit();
        EXPECT_EQ(at(105, 5), at(5, 5)) << alpha;
    }
}

TEST_F(RenderTargetTest, InterruptsTheFrameAndLeavesItsMatrixAndClippingAsTheyWere) {
    Renderer* renderer = Renderer::instance();
    Window* window = Window::instance();
    renderer->pushTransform({1, 0, 0, 1, 100, 100});
    window->setScissor(100, 100, 10, 10);
    window->setScissorOn(true);
    // Issued before the target opens, so it has to land in the frame, clipped to 10 x 10.
    Draw::solidRect({}, {20, 20}, {1, 0, 0});

    RenderTarget* outer = RenderTarget::create(8, 8);
    outer->begin(0, 0, 0, 255);
    RenderTarget* inner = RenderTarget::create(4, 4);
    inner->begin(0, 0, 1, 1);
    inner->end();
    // Ending the inner target returns to the outer one's own state, not to the frame's shifted
    // matrix and clipping.
    EXPECT_EQ(renderer->modelView(), Matrix());
    EXPECT_FALSE(window->isScissorOn());
    inner->setAnchor({0, 0});
    inner->visit();
    // Row 7 is the bottom one, where the 4 x 4 inner target stands.
    EXPECT_EQ(pixel(outer->readImage(), 0, 7), kBlue) << "readable while open";
    outer->end();

    Draw::solidRect({5, 0}, {20, 20}, {0, 1, 0});
    window->setScissorOn(false);
    renderer->popTransform();
    // The shift and the clipping are back: green starts at 105 and ends before 110, leaving red at
    // its left.
    EXPECT_EQ(at(100, 100), kRed);
    EXPECT_EQ(at(105, 109), kGreen);
    EXPECT_EQ(at(110, 105), kBlack);
    // The green drawn after end went to the frame and not into the target.
    EXPECT_EQ(pixel(outer->readImage(), 7, 0), kBlack);
}
