#include <GLES2/gl2.h>

#include "platform/engine/draw/Draw.h"
#include "platform/engine/draw/Program.h"
#include "platform/engine/draw/QuadCommand.h"
#include "platform/engine/draw/RenderTarget.h"
#include "platform/engine/draw/TextureAtlas.h"
#include "tests/platform/engine/draw/FrameTest.h"

using namespace engine;

namespace {

class RenderOrderTest : public FrameTest {
protected:
    /// Issues a square of 10 points from one command object, which is used again each time.
    void square(const Point& corner, Texture* texture, const BlendFunc& blend = {}) {
        const Quad quad = Quad::of({corner, {10, 10}}, {0, 0, 1, 1}, {});
        m_command.init(0, texture->glName(), Program::pretransformed(), blend, &quad, 1,
                       Renderer::instance()->modelView());
        Renderer::instance()->add(&m_command);
    }

    QuadCommand m_command;
};

}  // namespace

TEST_F(RenderOrderTest, ShowsHundredsOfCommandsOfOneObjectWithLinesAndClippingBetweenThem) {
    const Ref<Texture> red = plain(kRed), green = plain(kGreen);
    Window* window = Window::instance();
    Draw::setColor(kBlue);
    Draw::setLineWidth(4);
    constexpr int kColumns = 30, kSquares = 600;
    const auto corner = [](int i) {
        return Point{static_cast<float>(i % kColumns * 16), static_cast<float>(i / kColumns * 16)};
    };
    for (int i = 0; i < kSquares; ++i) {
        const Point at = corner(i);
        window->setScissorOn(i % 3 == 0);  // every third one keeps its left half only
        window->setScissor(at.x, at.y, 5, 10);
        square(at, i % 2 ? red : green);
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
        ASSERT_EQ(at(p.x + 8, p.y + 5), i % 3 == 0 ? kBlack : upper) << i;
    }
    EXPECT_EQ(Renderer::instance()->commandsDrawn(), 3 * kSquares);
}

TEST_F(RenderOrderTest, MergesNeighboursThatShareTheirState) {
    const Ref<Texture> red = plain(kRed), green = plain(kGreen);
    Renderer* renderer = Renderer::instance();
    const Transform moved{1, 0, 0, 1, 50, 0};
    for (int i = 0; i < 20; ++i) {
        renderer->pushTransform(moved);  // places differ, state doesn't
        square({}, red);
    }
    for (int i = 0; i < 20; ++i) renderer->popTransform();
    square({}, green);
    square({}, green, {770, 1});
    renderer->flush();
    EXPECT_EQ(renderer->glCallsDrawn(), 3);
    EXPECT_EQ(at(400, 5), kRed);
}

TEST_F(RenderOrderTest, DrawsMoreQuadsThanOneCallCanIndex) {
    const Ref<Texture> red = plain(kRed, 1, 1), green = plain(kGreen, 1, 1);
    constexpr int kQuads = 40000;
    std::vector<Quad> quads;
    for (int i = 0; i < kQuads; ++i) {
        const Rect place(static_cast<float>(i % 400), static_cast<float>(i / 400), 1, 1);
        quads.push_back(Quad::of(place, {0, 0, 1, 1}, {}));
    }
    square({450, 0}, green);
    m_command.init(0, red->glName(), Program::pretransformed(), {}, quads.data(), kQuads, {});
    Renderer::instance()->add(&m_command);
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
    glDisable(GL_BLEND);
    glBlendFunc(GL_ZERO, GL_ONE);
    glEnable(GL_SCISSOR_TEST);
    glScissor(0, 0, 1, 1);
    glUseProgram(0);
    square({}, half);
    EXPECT_EQ(at(5, 5), Color4(127, 127, 127));
    Renderer::instance()->beginFrame();
    EXPECT_EQ(at(5, 5), kBlack);
    EXPECT_EQ(glGetError(), 0u);
}

TEST_F(RenderOrderTest, DrawsAnAtlasAtOnceWithTheBlendingSetByHand) {
    const Ref<TextureAtlas> atlas = adopt(new TextureAtlas);
    ASSERT_TRUE(atlas->init(plain({0, 100, 0}), 1));
    atlas->append(Quad::of({0, 0, 10, 10}, {0, 0, 1, 1}, {}));
    atlas->append(Quad::of({20, 0, 10, 10}, {0, 0, 1, 1}, {}));
    EXPECT_EQ(atlas->count(), 2);
    EXPECT_GE(atlas->capacity(), 2);

    Renderer* renderer = Renderer::instance();
    renderer->pushTransform({1, 0, 0, 1, 0, 30});
    square({}, plain(kRed));  // still waiting: must lie below
    Program::withModelView()->use();
    Program::withModelView()->setBuiltInUniforms();
    glEnable(GL_BLEND);
    glBlendFunc(GL_SRC_ALPHA, GL_ONE);
    atlas->draw();
    renderer->popTransform();
    EXPECT_EQ(at(5, 35), Color4(255, 100, 0));
    EXPECT_EQ(at(25, 35), Color4(0, 100, 0));
}

TEST_F(RenderOrderTest, BlendsAnAtlasThatIsTheFirstThingDrawn) {
    Window::instance()->close();
    TestDriver::start();
    Renderer::instance()->beginFrame();
    const Ref<TextureAtlas> atlas = adopt(new TextureAtlas);
    atlas->init(plain({255, 255, 255, 51}), 1);
    atlas->append(Quad::of({0, 0, 10, 10}, {0, 0, 1, 1}, {}));
    glBlendFunc(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA);
    atlas->draw();
    EXPECT_EQ(at(5, 5), Color4(51, 51, 51));
}

TEST_F(RenderOrderTest, KeepsWhatWasIssuedWithATextureThatIsGone) {
    square({}, plain(kRed));
    TestDriver::drainPool();
    const Ref<Texture> next = plain(kGreen);  // GL gives it the same name
    square({20, 0}, next);
    EXPECT_EQ(at(5, 5), kRed);
    EXPECT_EQ(at(25, 5), kGreen);
}
