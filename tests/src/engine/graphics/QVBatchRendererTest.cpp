/*
 * Draws small pictures through the QVBatchRenderer singleton and checks the number of draw
 * commands or the colours on the screen. A test passes a function to show, which wraps it in a
 * Canvas inside a new scene; the Canvas calls it whenever the node is drawn. The four-coloured
 * texture makes every turn and mirroring visible, because each corner has its own colour.
 */
#include "engine/graphics/QVBatchRenderer.h"

#include <gtest/gtest.h>

#include <functional>

#include "engine/graphics/QVCamera.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/support/FourColours.h"

using engine::Color4;
using engine::Ref;
using engine::TestDriver;
using engine::Texture;

namespace {

class Canvas : public engine::Node {
public:
    explicit Canvas(std::function<void(QVBatchRenderer&)> draw) : m_draw(std::move(draw)) {}
    void draw() override {
        m_draw(*QVBatchRenderer::instance());
        // Sends the quads that are still waiting. Without it a batch that never filled up would
        // not be drawn with this node.
        QVBatchRenderer::instance()->drawQuads();
    }

private:
    std::function<void(QVBatchRenderer&)> m_draw;
};

/// One frame of a scene that draws this.
void show(std::function<void(QVBatchRenderer&)> draw) {
    auto* scene = engine::Scene::create();
    scene->addChild(engine::autoreleased(new Canvas(std::move(draw))));
    engine::Director::instance()->replaceScene(scene);
    TestDriver::frames(2);
}

class QVBatchRendererTest : public testing::Test {
protected:
    QVBatchRendererTest() {
        TestDriver::start();
        engine::Director::instance()->runFirstScene(engine::Scene::create());
        // Camera and renderer outlive each test, so view and capacity are set anew.
        QVCamera::instance()->reset();
        QVCamera::instance()->setViewport(0, 0, 480, 800);
        QVBatchRenderer::instance()->resizeCapacity(50);
        texture = Texture::create(fourColours());
    }
    // The renderer goes on living and must not keep the texture of a finished test as its current
    // image.
    ~QVBatchRendererTest() override { QVBatchRenderer::instance()->setImage(nullptr); }

    Ref<Texture> texture;
};

}  // namespace

TEST_F(QVBatchRendererTest, EndsABatchWhenItIsFullOrTheTextureChanges) {
    // The comma runs show first and counts afterwards. What an empty canvas costs is subtracted
    // below.
    const int before = (show([](QVBatchRenderer&) {}), TestDriver::commandsDrawn());
    show([&](QVBatchRenderer& renderer) {
        // With room for 50 quads, 120 make batches of 50, 50 and 20: three commands.
        for (int i = 0; i < 120; ++i) renderer.renderImage(texture, 0, 0, 1, 1, 0, 1, QVSpace::Node);
    });
    EXPECT_EQ(TestDriver::commandsDrawn() - before, 3);

    const Ref<Texture> other = Texture::create(fourColours());
    show([&](QVBatchRenderer& renderer) {
        for (int i = 0; i < 4; ++i) {
            // Every picture changes the texture, so each of the four needs a command of its own.
            // The null texture after them adds none.
            renderer.renderImage(i % 2 ? other : texture, 0, 0, 1, 1, 0, 1, QVSpace::Node);
        }
        renderer.renderImage(nullptr, 0, 0, 1, 1, 0, 1, QVSpace::Node);
    });
    EXPECT_EQ(TestDriver::commandsDrawn() - before, 4);
}

TEST_F(QVBatchRendererTest, TurnsAndMirrorsByCode) {
    struct Case {
        int code;
        Color4 topLeft, topRight, bottomLeft, bottomRight;
    };
    // Colours are given as they appear on the screen. With kTransRot90, for example, red goes from
    // the top left to the top right, a quarter turn clockwise.
    const Case cases[] = {
        {kTransNone, kRed, kGreen, kBlue, kWhite},         {kTransMirrorRot180, kBlue, kWhite, kRed, kGreen},
        {kTransMirror, kGreen, kRed, kWhite, kBlue},       {kTransRot180, kWhite, kBlue, kGreen, kRed},
        {kTransMirrorRot270, kWhite, kGreen, kBlue, kRed}, {kTransRot90, kBlue, kRed, kWhite, kGreen},
        {kTransRot270, kGreen, kWhite, kRed, kBlue},       {kTransMirrorRot90, kRed, kBlue, kGreen, kWhite},
    };
    for (const Case& each : cases) {
        show([&](QVBatchRenderer& renderer) {
            renderer.renderTransformImage(texture, 0, 0, 2, 2, static_cast<int8_t>(each.code), 1.f);
        });
        // The camera looks at the corner of the world, so the picture begins in the middle of the screen.
        SCOPED_TRACE(each.code);
        // The picture of 40 x 40 is drawn at twice its size, from 240 to 320 across and from 400
        // down to 320. Each point lies in the middle of a coloured quarter 40 wide.
        EXPECT_EQ(TestDriver::colorAt(260, 380), each.topLeft);
        EXPECT_EQ(TestDriver::colorAt(300, 380), each.topRight);
        EXPECT_EQ(TestDriver::colorAt(260, 340), each.bottomLeft);
        EXPECT_EQ(TestDriver::colorAt(300, 340), each.bottomRight);
    }
    // A code outside the table draws nothing, so the screen stays black.
    show([&](QVBatchRenderer& renderer) { renderer.renderTransformImage(texture, 0, 0, 2, 2, 8, 1.f); });
    EXPECT_EQ(TestDriver::colorAt(260, 380), Color4(0, 0, 0));
}

TEST_F(QVBatchRendererTest, TurnsAPartOfAPictureAroundItsMiddle) {
    constexpr float kQuarter = 1.5707963f;
    show([&](QVBatchRenderer& renderer) {
        // The left half, 20 x 40, turned to the left on the screen: it lies now, with its top on the left.
        renderer.renderImage(texture, 240, -400, 2, 2, kQuarter, 0, 0, 20, 40, 1, QVSpace::Node);
    });
    // At double size the part is 40 x 80 and lies 80 wide and 40 high around (240, 400). Points 30
    // to either side are inside it, while 30 above is outside, though it would be covered if the
    // part still stood upright.
    EXPECT_EQ(TestDriver::colorAt(210, 400), kRed);
    EXPECT_EQ(TestDriver::colorAt(270, 400), kBlue);
    EXPECT_EQ(TestDriver::colorAt(240, 430), Color4(0, 0, 0));
}
