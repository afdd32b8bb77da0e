/*
 * Checks what an animated figure shows on the screen and how it moves through its frames. The
 * fixture starts a scene with a 480 by 800 camera and writes one picture of four colours, from
 * which most tests build their sprite files. The drawing tests show the figure in a scene and read
 * colours back; the playing tests call draw() directly, because drawing is what moves the
 * animation on. Camera, speed source and batch renderer are global, so the fixture resets them
 * before or after each test.
 */
#include "engine/sprite/QVSprite.h"

#include <gtest/gtest.h>

#include "engine/graphics/QVBatchRenderer.h"
#include "engine/graphics/QVCamera.h"
#include "engine/sprite/QVAnimation.h"
#include "engine/sprite/QVFrame.h"
#include "engine/sprite/QVSpriteData.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/support/FourColours.h"
#include "tests/support/SpriteFiles.h"

using engine::Color4;
using engine::Node;
using engine::Ref;
using engine::TestDriver;

namespace {

/// Draws a figure as the map does, outside the tree.
class World : public Node {
public:
    explicit World(QVSprite* sprite) : m_sprite(sprite) {}
    void draw() override { m_sprite->draw(); }

private:
    // Keeps the figure alive, since it isn't a child of any scene.
    Ref<QVSprite> m_sprite;
};

class QVSpriteTest : public testing::Test {
protected:
    QVSpriteTest() {
        TestDriver::start();
        engine::Director::instance()->runFirstScene(engine::Scene::create());
        QVCamera::instance()->reset();
        QVCamera::instance()->setViewport(0, 0, 480, 800);
        files.writeFragmentFile(1, *fourColours());
    }
    ~QVSpriteTest() override {
        QVSprite::setSpeedSource(nullptr);
        QVBatchRenderer::instance()->setImage(nullptr);
    }

    /// `count` frames, all in animation 5, each for as many ticks.
    Ref<QVSprite> playing(int count, int duration) {
        std::vector<int> order(static_cast<size_t>(count));
        for (int i = 0; i < count; ++i) order[static_cast<size_t>(i)] = i;
        const std::string name = "fx" + std::to_string(count);
        files.writeSprite(name, {1}, std::vector<WireBytes>(static_cast<size_t>(count), frameOf({{}})),
                          {animationOf(5, order, duration)});
        const auto sprite = engine::adopt(new QVSprite);
        EXPECT_TRUE(sprite->initWithFile("ani/" + name + ".ani"));
        sprite->setCurrentAnimationIndex(0);
        return sprite;
    }

    static void show(Node* node) {
        auto* scene = engine::Scene::create();
        scene->addChild(node);
        engine::Director::instance()->replaceScene(scene);
        TestDriver::frames(2);
    }

    const SpriteFiles files;
};

/// The middles of the four quarters of a picture, row by row.
std::vector<Color4> quarters(float x, float y, float quarter = 10) {
    // Here y grows upwards, so the upper row has the larger y. The default of 10 suits a picture
    // 40 wide and high, whose quarters measure 20.
    return {TestDriver::colorAt(x - quarter, y + quarter), TestDriver::colorAt(x + quarter, y + quarter),
            TestDriver::colorAt(x - quarter, y - quarter), TestDriver::colorAt(x + quarter, y - quarter)};
}

}  // namespace

TEST_F(QVSpriteTest, PutsEachPictureInItsPlaceTheRightWayRound) {
    enum Mirror { None, X, Y };
    struct Case {
        const char* what;
        PlacedPicture placed;
        Mirror mirror;
        float x, y;  // of the middle, from the foot
        std::vector<Color4> colors;
    };
    const PlacedPicture plain{.x = 300, .y = -400};
    const PlacedPicture turned{.x = 300, .y = -400, .turn = 64};
    const PlacedPicture mirrored{.x = 300, .y = -400, .scaleX = -100};
    const PlacedPicture mirroredAndTurned{.x = 300, .y = -400, .turn = 64, .scaleX = -100};
    // A negative scaleX mirrors the picture where it stands, but a negative scaleY also moves it
    // to the other side of the foot, from -40 to 40.
    const PlacedPicture upsideDown{.x = 300, .y = -400, .scaleY = -100};
    // A quarter turn goes clockwise, which brings blue from the lower left to the upper left, and
    // it comes before the mirroring. Mirroring the whole figure with setMirrorX or setMirrorY
    // negates the place as well: 30 becomes -30, and -40 becomes 40.
    const Case cases[] = {
        {"plain", plain, None, 30, -40, {kRed, kGreen, kBlue, kWhite}},
        {"turned", turned, None, 30, -40, {kBlue, kRed, kWhite, kGreen}},
        {"mirrored", mirrored, None, 30, -40, {kGreen, kRed, kWhite, kBlue}},
        {"turned, then mirrored", mirroredAndTurned, None, 30, -40, {kRed, kBlue, kGreen, kWhite}},
        {"upside down", upsideDown, None, 30, 40, {kBlue, kWhite, kRed, kGreen}},
        {"plain, the other way", plain, X, -30, -40, {kGreen, kRed, kWhite, kBlue}},
        {"turned, the other way", turned, X, -30, -40, {kRed, kBlue, kGreen, kWhite}},
        {"mirrored, the other way", mirrored, X, -30, -40, {kRed, kGreen, kBlue, kWhite}},
        {"turned, then mirrored, the other way",
         mirroredAndTurned,
         X,
         -30,
         -40,
         {kBlue, kRed, kWhite, kGreen}},
        {"plain, on its head", plain, Y, 30, 40, {kBlue, kWhite, kRed, kGreen}},
        {"turned, on its head", turned, Y, 30, 40, {kWhite, kGreen, kBlue, kRed}},
        {"upside down, on its head", upsideDown, Y, 30, -40, {kRed, kGreen, kBlue, kWhite}},
    };
    int number = 0;
    for (const Case& each : cases) {
        // A path that is already loaded gives the same shared data again, so each case gets a file
        // name of its own.
        const std::string name = "sign" + std::to_string(++number);
        files.writeSprite(name, {1}, {frameOf({each.placed})}, {animationOf(0, {0})});
        QVSprite* sprite = QVSprite::create();
        sprite->initWithFile("ani/" + name + ".ani");
        sprite->setCurrentAnimationIndex(0);
        sprite->setMirrorX(each.mirror == X);
        sprite->setMirrorY(each.mirror == Y);
        sprite->setPosition(240, 400);
        show(sprite);
        // Places in the sprite count downwards and places on the screen upwards: -40 from the foot
        // at 400 is read at 440.
        EXPECT_EQ(quarters(240 + each.x, 400 - each.y), each.colors) << each.what;
    }
}

TEST_F(QVSpriteTest, TakesNothingFromItsNeighboursOnTheTexture) {
    for (int number = 11; number <= 19; ++number) {
        files.writeFragmentFile(number, number == 15 ? kRed : kBlue, 4, 4);
    }
    // Slot 4 is the red picture, number 15. Its 4 pixels are enlarged 50 times to 200 and drawn
    // last, over the blue ones. The samples at 99 lie one pixel inside its edge, where a blue
    // neighbour on the texture would mix in first.
    files.writeSprite(
        "nine", {11, 12, 13, 14, 15, 16, 17, 18, 19},
        {frameOf({{0}, {1}, {2}, {3}, {5}, {6}, {7}, {8}, {.slot = 4, .scaleX = 5000, .scaleY = 5000}})},
        {animationOf(0, {0})});
    QVSprite* sprite = QVSprite::create();
    sprite->initWithFile("ani/nine.ani");
    sprite->setCurrentAnimationIndex(0);
    sprite->setPosition(240, 400);
    show(sprite);
    EXPECT_EQ(quarters(240, 400, 99), std::vector<Color4>(4, kRed));
    // Pictures from nine files go out in one command only if they share a texture.
    EXPECT_EQ(TestDriver::commandsDrawn(), 1);
}

TEST_F(QVSpriteTest, StandsInTheWorldWhereTheCameraSeesIt) {
    files.writeSprite("npc", {1}, {frameOf({{.x = 300, .y = -400}})}, {animationOf(0, {0})});
    QVSprite* sprite = QVSprite::create();
    sprite->initWithFile("ani/npc.ani");
    sprite->setCurrentAnimationIndex(0);
    sprite->setDrawSpace(QVSpace::World);
    sprite->setPosition(1000, 2000);
    // The picture's middle is at (1030, 1960). Seen from the camera at (1010, 2000) that is 20 to
    // the right and 40 up, doubled by the zoom and counted from the screen's middle: (280, 480).
    QVCamera::instance()->move(1010, 2000);
    QVCamera::instance()->setZoom(2);
    show(engine::autoreleased(new World(sprite)));
    EXPECT_EQ(quarters(240 + 20 * 2, 400 + 40 * 2, 20), (std::vector<Color4>{kRed, kGreen, kBlue, kWhite}));
}

TEST_F(QVSpriteTest, PlaysAsLongAsTheFileSays) {
    const Ref<QVSprite> sprite = playing(10, 3);
    const auto drawsUntil = [&](int frame) {
        int draws = 0;
        // The cap of 1000 ends the loop when the figure stands still.
        for (; sprite->getCurrentFrameIndex() != frame && draws < 1000; ++draws) sprite->draw();
        return draws;
    };
    // Three ticks last 7.5 draws, so eight frames take 60. Rounding each frame up to 8 draws would
    // give 64, so the half has to be carried over.
    EXPECT_EQ(drawsUntil(8), 60) << "7.5 for each frame";
    sprite->resetFrameIndex();
    QVSprite::setSpeedSource([] { return 2; });
    EXPECT_EQ(drawsUntil(8), 30);
    // A hidden figure doesn't advance, so the wait for frame 9 runs into the cap.
    sprite->setVisible(false);
    EXPECT_EQ(drawsUntil(9), 1000);
}

TEST_F(QVSpriteTest, EndsWithItsLastLoop) {
    const Ref<QVSprite> sprite = playing(3, 1);
    const auto finish = [&] {
        for (int draws = 0; !sprite->hasEnded() && draws < 100; ++draws) sprite->draw();
        return sprite->getState();
    };
    sprite->setLoopLimit(1);
    // Without hiding, the figure stays on its last frame and ends as Finished; with
    // setHiddenWhenFinished it ends as Stopped.
    EXPECT_EQ(finish(), QVSprite::State::Finished);
    EXPECT_EQ(sprite->getCurrentFrameIndex(), 2);
    EXPECT_EQ(sprite->getCurrentFrame(), sprite->getFrameFromSpriteFramePart(2));

    sprite->setCurrentAnimationID(5);
    sprite->setLoopsDone(4);
    sprite->setLoopLimit(2);
    sprite->setHiddenWhenFinished(true);
    EXPECT_EQ(finish(), QVSprite::State::Stopped) << "also when more loops are done than the limit allows";

    sprite->setCurrentAnimationID(5);
    EXPECT_FALSE(sprite->hasEnded());
    sprite->setCurrentAnimationID(99);
    EXPECT_TRUE(sprite->hasEnded()) << "who waits for an animation that isn't there would wait for ever";
    EXPECT_TRUE(QVSprite::create()->hasEnded());
}

TEST_F(QVSpriteTest, GoesOnWithARunningAnimationUnlessForced) {
    const Ref<QVSprite> sprite = playing(3, 1);
    sprite->setCurrentFrameIndex(1);
    // The false at the end leaves an animation that is already running alone; by default the same
    // ID starts it again at frame 0.
    sprite->setCurrentAnimationID(5, 0, false);
    EXPECT_EQ(sprite->getCurrentFrameIndex(), 1);
    sprite->setCurrentAnimationID(5);
    EXPECT_EQ(sprite->getCurrentFrameIndex(), 0);
}

TEST_F(QVSpriteTest, GoesOnWhenItGetsOtherData) {
    const Ref<QVSprite> sprite = playing(3, 1);
    ASSERT_TRUE(sprite->initWithFile("ani/fx3.ani", true));
    sprite->setCurrentFrameIndex(2);
    sprite->setIconType(QVSprite::IconType::SecondFrame);
    // Animation 5 moves from index 0 to index 1, so it has to be found again by its ID. It has two
    // frames here, so frame index 2 no longer fits and becomes 0.
    files.writeSprite("other", {1}, {frameOf({{}})}, {animationOf(9, {}), animationOf(5, {0, 0})});
    ASSERT_TRUE(sprite->initWithFile("ani/other.ani", true));
    EXPECT_EQ(sprite->getCurrentAnimation(), sprite->getSpriteData()->getAnimationByID(5));
    EXPECT_EQ(sprite->getCurrentFrameIndex(), 0) << "the third frame is gone";
    EXPECT_EQ(sprite->getCurrentFrame(), sprite->getFrameFromSpriteFramePart(0));
    sprite->draw();
    sprite->setCurrentFrameIndex(-1);
    ASSERT_TRUE(sprite->initWithFile("ani/other.ani", true));
    EXPECT_EQ(sprite->getCurrentFrame(), nullptr) << "there is no frame before the first";
    sprite->draw();
    EXPECT_FALSE(sprite->initWithFile("ani/absent.ani", true));
    sprite->draw();
    EXPECT_TRUE(sprite->initWithSpriteData(sprite->getSpriteData())) << "which only the sprite itself held";
    sprite->draw();
}

TEST_F(QVSpriteTest, AnIconStandsStillWhenItHasItsFrame) {
    for (const int frames : {2, 1}) {
        const Ref<QVSprite> sprite = playing(frames, 1);
        sprite->setIconType(QVSprite::IconType::SecondFrame);
        sprite->setLoopLimit(1);
        // At 2.5 draws for a tick, ten draws would finish one loop in both cases. The figure with
        // two frames still doesn't end, as it rests on its second; the other has no second frame
        // and plays on.
        for (int i = 0; i < 10; ++i) sprite->draw();
        EXPECT_EQ(sprite->hasEnded(), frames == 1);
    }
}

TEST_F(QVSpriteTest, ItsBoxStandsOnItsFeet) {
    files.writeSprite("npc", {1}, {frameOf({{.y = -400}})}, {animationOf(0, {0})});
    QVSprite* sprite = QVSprite::create();
    sprite->initWithFile("ani/npc.ani");
    sprite->setPosition(100, 200);
    EXPECT_EQ(sprite->getBoundingBox(), engine::Rect()) << "asked before there is anything to see";
    sprite->setCurrentAnimationIndex(0);
    // The picture's middle is 40 above the feet and its top 60, hence 200 - 60 = 140. The box goes
    // down to the feet, though the picture ends 20 above them.
    EXPECT_EQ(sprite->getBoundingBox(), engine::Rect(80, 140, 40, 60));
    sprite->setPosition(110, 200);
    EXPECT_EQ(sprite->getBoundingBox(), engine::Rect(90, 140, 40, 60));
}
