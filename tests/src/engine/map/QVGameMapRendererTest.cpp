/*
 * Runs a map in the Director's scene and compares screenshots, so that a test sees what the player
 * would, however a render mode gets there. lookAt moves the shared camera, runs one frame and
 * takes the picture; differentPixels counts where two of them differ. Camera, image cache,
 * resource reader and package root outlive a test, so the fixture puts them back at its end. The
 * order of drawing is read from Walkers instead, which note each render call.
 */
#include "engine/map/QVGameMapRenderer.h"

#include <gtest/gtest.h>

#include "engine/graphics/PictureSheets.h"
#include "engine/graphics/QVCamera.h"
#include "engine/map/QVMapImageCache.h"
#include "engine/resource/QVResourceReader.h"
#include "engine/util/QVConfigManager.h"
#include "game/world/QVMapRenderNode.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/draw/Renderer.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/PackedWorld.h"
#include "tests/support/TemporaryFolder.h"
#include "tests/support/WireBytes.h"

using engine::Image;
using engine::Point;
using engine::Ref;
using engine::TestDriver;

namespace {

constexpr int kWidth = 480, kHeight = 800;

class QVGameMapRendererTest : public testing::Test {
protected:
    QVGameMapRendererTest() {
        TestDriver::start(kWidth, kHeight);
        QVConfigManager::instance()->setInverseContentScale(1);
        QVCamera::instance()->reset();
        QVCamera::instance()->setViewport(0, 0, kWidth, kHeight);
        engine::Scene* scene = engine::Scene::create();
        scene->addChild(map);
        engine::Director::instance()->runFirstScene(scene);
    }
    ~QVGameMapRendererTest() override {
        QVCamera::instance()->reset();
        QVMapImageCache::instance()->clearImageHash();
        QVResourceReader::instance()->ToPlainFileMode();
        engine::Files::setPackageRoot(".");
    }

    /// What the player sees with the camera there.
    Ref<Image> lookAt(const Point& centre) {
        QVCamera::instance()->setX(centre.x);
        QVCamera::instance()->setY(centre.y);
        TestDriver::frame();
        return TestDriver::screenshot();
    }

    Ref<QVMapRenderNode> map = QVMapRenderNode::create();
};

// Compares the first three bytes of each pixel and skips the fourth, so a difference in alpha
// alone doesn't count. Both pictures have to be 480 x 800.
int differentPixels(const Image& a, const Image& b) {
    int count = 0;
    for (int i = 0; i < kWidth * kHeight; ++i)
        count += !std::equal(a.pixels() + i * 4, a.pixels() + i * 4 + 3, b.pixels() + i * 4);
    return count;
}

Ref<Image> black() {
    return engine::adopt(new Image(kWidth, kHeight));
}

/// Somebody who stands there, as large as a child.
struct Walker : QVMapRenderable {
    // The place is the middle of the box's lower edge: for (100, 200) the box spans x 90 to 110
    // and y 170 to 200.
    Walker(float x, float y) : place(x, y) { m_boundingBox = {x - 10, y - 30, 20, 30}; }
    void update() override {}
    void render(float) override { order.push_back(this); }
    bool shouldDraw() override { return isShown; }
    Point getReferencePoint() override { return place; }
    float getWorldX() override { return place.x; }
    float getWorldY() override { return place.y; }

    Point place;
    bool isShown = true;
    // Shared by the walkers and kept from frame to frame, so it has to be cleared before the look
    // that is checked.
    static inline std::vector<const Walker*> order;
};

}  // namespace

TEST_F(QVGameMapRendererTest, ShowsTheSameWhereverTheBackgroundIsKept) {
    QVResourceReader::instance()->ToBigFileMode(packedWorld() / "res");
    map->loadMap("map/map/1001.m");
    // It stands, goes a step in each direction, farther than the screen is wide, and out of the map.
    const Point way[] = {{700, 500}, {700, 500}, {707, 489}, {690, 530}, {1190, 525}, {1190, 30}};
    // The pictures taken before a mode is set are the measure for the other modes. From x 690 to
    // 1190 the camera goes 500 points, more than the 480 of the screen, and at y 30 the view
    // begins at 30 - 400 = -370.
    std::vector<Ref<Image>> expected;
    for (const Point& centre : way) expected.push_back(lookAt(centre));
    for (const auto mode : {QVGameMapRenderer::SingleBuffer, QVGameMapRenderer::Carmarck}) {
        map->getRenderer()->setRenderMode(mode);
        for (size_t i = 0; i < std::size(way); ++i) {
            SCOPED_TRACE(testing::Message() << "mode " << mode << ", place " << i);
            EXPECT_EQ(differentPixels(*lookAt(way[i]), *expected[i]), 0);
        }
    }
}

TEST_F(QVGameMapRendererTest, LooksTheSameAfterTheSheetsStartAfresh) {
    QVResourceReader::instance()->ToBigFileMode(packedWorld() / "res");
    map->loadMap("map/map/1001.m");
    const Ref<Image> before = lookAt({700, 500});
    PictureSheets::instance()->startAfresh();
    QVResourceReader::instance()->ToPlainFileMode();  // the pictures have to be in memory
    EXPECT_EQ(differentPixels(*lookAt({700, 500}), *before), 0);
    // The frame before had to refill the texture; this one only draws, and one GL call must do for
    // it.
    lookAt({700, 500});  // the first one has filled the texture
    EXPECT_EQ(engine::Renderer::instance()->glCallsDrawn(), 1);
}

TEST_F(QVGameMapRendererTest, ForgetsTheMapBefore) {
    for (const auto mode : {QVGameMapRenderer::CameraDepth, QVGameMapRenderer::SingleBuffer}) {
        QVResourceReader::instance()->ToBigFileMode(packedWorld() / "res");
        map->loadMap("map/map/1001.m");
        map->getRenderer()->setRenderMode(mode);
        lookAt({700, 500});
        // The next map lies in a plain folder, so the pack is left here and entered again in the
        // next round.
        QVResourceReader::instance()->ToPlainFileMode();
        const TemporaryFolder folder;
        map->loadMap(folder.write("empty.m", WireBytes().i32(0).string()));
        // The empty map draws nothing, so a background kept from the map before would show against
        // the black.
        EXPECT_EQ(differentPixels(*lookAt({700, 500}), *black()), 0) << "mode " << mode;
    }
}

TEST_F(QVGameMapRendererTest, ShowsNothingOfNeighbouringTiles) {
    const TemporaryFolder folder;
    engine::Files::setPackageRoot(folder.path());
    std::filesystem::create_directories(folder.path("map/png"));
    const Ref<Image> picture = engine::adopt(new Image(64, 32));  // a black tile and a white one
    for (int i = 0; i < 64 * 32; ++i)
        std::fill_n(picture->pixels() + 4 * i, 4, i % 64 < 32 ? uint8_t{0} : uint8_t{255});
    picture->savePng(folder.path("map/png/tiles.png"));
    folder.write("map.m", WireBytes()
                              .object(WireBytes().i32(1).text("").i8(32).i8(32).i8(20).i8(30).i32(0))
                              .object(WireBytes().i8(1).text("tiles.png").text(""))
                              .object(WireBytes().i8(1).i8(0).i8(1).i8(2).i8(0))
                              .object(WireBytes().i8(1).i8(2).i16(0).i8(20).i8(30).zeros(20 * 30))
                              .object(WireBytes().i8(0))
                              .string());
    map->loadMap("map.m");
    // The view covers x 60.5 to 540.5 and y 50.3 to 850.3, which lies within the map's 640 x 960,
    // so tiles fill the screen. Each cell names the black tile; as the camera stands between whole
    // pixels, sampling past a tile's edge would bring in the white one.
    EXPECT_EQ(differentPixels(*lookAt({300.5f, 450.3f}), *black()), 0);
}

TEST_F(QVGameMapRendererTest, DrawsWhoStandsLowerInFront) {
    Walker back(100, 200), right(90, 300), petOfRight(90, 300), left(50, 300), hidden(60, 100),
        far(5000, 200);
    hidden.isShown = false;
    // The order of adding matters for right and petOfRight, who share a place: the one added later
    // is drawn first and stands behind. The others go by y, then by x.
    for (Walker* walker : {&right, &petOfRight, &left, &hidden, &far, &back})
        map->getRenderer()->addPlayerRenderable(walker, false);
    Walker::order.clear();
    lookAt({240, 400});
    EXPECT_EQ(Walker::order, (std::vector<const Walker*>{&back, &left, &petOfRight, &right}));
    EXPECT_TRUE(back.isDrawn());
    // The view ends at x 480, far short of 5000.
    EXPECT_FALSE(hidden.isDrawn() || far.isDrawn());
    // The walkers live on the stack, so the renderer has to let go of them before the test
    // returns.
    for (Walker* walker : {&right, &petOfRight, &left, &hidden, &far, &back})
        map->getRenderer()->removePlayerRenderable(walker);
}
