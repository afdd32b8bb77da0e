/*
 * Draws a cross, a rectangle and a filled circle in a scene and reads colours back from the
 * screen, to see where each shape lands and which of them follow the camera.
 */
#include "engine/util/QVDrawUtil.h"

#include <gtest/gtest.h>

#include "engine/graphics/QVCamera.h"
#include "platform/engine/draw/Draw.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using engine::Color4;
using engine::TestDriver;

namespace {

class MarkedScene : public engine::Scene {
public:
    void draw() override {
        engine::Draw::setColor(Color4(0, 255, 0));
        engine::Draw::setLineWidth(3);
        QVDrawUtil::drawCross(0, -100, 20);
        QVDrawUtil::drawRect(50, 100, 100, 40);
        QVDrawUtil::drawSolidCircle(100, 700, 30, 12, {1, 0, 0});
    }
};

}  // namespace

TEST(QVDrawUtil, MarksPlacesOfTheWorldWhereTheCameraShowsThem) {
    TestDriver::start();
    QVCamera::instance()->reset();
    QVCamera::instance()->setViewport(0, 0, 480, 800);
    auto* scene = new MarkedScene;
    engine::Director::instance()->runFirstScene(scene);
    scene->release();
    TestDriver::frames(2);

    const Color4 green(0, 255, 0);
    // World (0, 0) is shown at the screen's middle, (240, 400), and world y counts downwards: the
    // cross at -100 appears at 500, and the rectangle's sides at 100 and 140 appear at 300 and
    // 260.
    const engine::Point marks[] = {{240, 500}, {225, 500}, {240, 515},               // the cross
                                   {290, 280}, {390, 280}, {340, 300}, {340, 260}};  // the rectangle's sides
    for (const engine::Point& mark : marks) {
        EXPECT_EQ(TestDriver::colorAt(mark.x, mark.y), green) << mark.x << "," << mark.y;
    }
    EXPECT_NE(TestDriver::colorAt(340, 280), green) << "the rectangle is hollow";
    // The circle takes screen coordinates: 28 above its centre at 700 is just inside the radius of
    // 30.
    EXPECT_EQ(TestDriver::colorAt(100, 728), Color4(255, 0, 0));
}
