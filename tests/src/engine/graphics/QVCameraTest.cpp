/*
 * Pins down the camera's zoom limits, its chase of a target and its conversions between map and
 * screen, for a viewport of 480 x 800. World y grows downwards, while worldToScreen counts y up
 * from the lower edge of the visible part. Each test starts with a fresh camera at the origin.
 */
#include "engine/graphics/QVCamera.h"

#include <gtest/gtest.h>

using engine::Point;
using engine::Rect;

namespace {

class QVCameraTest : public testing::Test {
protected:
    QVCameraTest() { camera.setViewport(0, 0, 480, 800); }

    Point screenOf(float x, float y) {
        camera.worldToScreen(x, y);
        return {x, y};
    }

    QVCamera camera;
};

}  // namespace

TEST_F(QVCameraTest, ZoomsWithinLimits) {
    camera.setZoom(5);
    EXPECT_FLOAT_EQ(camera.getZoom(), 2);
    EXPECT_EQ(camera.getVisibleRect(), Rect(-120, -200, 240, 400));
    camera.setZoom(0.01f);
    EXPECT_FLOAT_EQ(camera.getZoom(), 0.1f);
}

TEST_F(QVCameraTest, FollowsItsTargetWithinItsBounds) {
    const auto target = engine::adopt(new engine::Node);
    target->setPosition(100, 0);
    camera.setTarget(target);
    camera.update(0.1f);
    EXPECT_FLOAT_EQ(camera.getX(), 40);
    camera.update(0.5f);
    EXPECT_FLOAT_EQ(camera.getX(), 100) << "it never runs past the target";
    // The target is now 0.8 away, and the camera doesn't chase a distance that small.
    target->setPosition(100.8f, 0);
    camera.update(1);
    EXPECT_FLOAT_EQ(camera.getX(), 100);

    camera.setMinPoint(0, 0);
    // In x the maximum lies below the minimum, and the minimum wins.
    camera.setMaxPoint(-5, 50);
    target->setPosition(300, 300);
    camera.update(1);
    EXPECT_EQ(Point(camera.getX(), camera.getY()), Point(0, 50));
}

TEST_F(QVCameraTest, ConvertsThereAndBack) {
    camera.move(1000, 2000);
    camera.setZoom(2);
    EXPECT_EQ(screenOf(1000, 2000), Point(120, 200)) << "the centre is in the middle of the visible part";
    EXPECT_EQ(screenOf(1000, 2010), Point(120, 190)) << "lower on the map is lower on the screen";

    // At zoom 2 the view begins at (880, 1800), so x = 880 + 60 / 2 = 910 and y = 1800 + 700 / 2 =
    // 2150.
    float x = 60, y = 700;
    camera.screenToWorld(x, y);
    EXPECT_EQ(Point(x, y), Point(910, 2150));
    camera.worldToGL(x, y);
    EXPECT_EQ(Point(x, y), Point(60, 100));
}
