/*
 * Checks the corners, sides and centre of the visible area against the window's origin, for a
 * window narrower than the design. The checks run in a child process, whose exit code tells the
 * parent whether one of them failed.
 */
#include "engine/util/VisibleRect.h"

#include <gtest/gtest.h>

#include <cstdlib>

#include "platform/engine/testing/TestDriver.h"

using engine::Point;

namespace {

void expectThePartOfTheDesignThatAWideFrameShows() {
    engine::TestDriver::start(400, 800, engine::Window::Kind::NoGl);
    // The height fits at a scale of 1, so 400 of the design's 480 units are visible across.
    engine::Window::instance()->setDesignSize(480, 800, engine::Window::KeepHeight);
    EXPECT_EQ(VisibleRect::width(), 400);
    EXPECT_EQ(VisibleRect::height(), 800);
    const Point origin = engine::Window::instance()->visibleOrigin();
    EXPECT_EQ(VisibleRect::leftBottom(), origin);
    EXPECT_EQ(VisibleRect::rightTop(), (origin + Point{400, 800}));
    EXPECT_EQ(VisibleRect::leftTop(), (origin + Point{0, 800}));
    EXPECT_EQ(VisibleRect::rightBottom(), (origin + Point{400, 0}));
    EXPECT_EQ(VisibleRect::left(), (origin + Point{0, 400}));
    EXPECT_EQ(VisibleRect::right(), (origin + Point{400, 400}));
    EXPECT_EQ(VisibleRect::top(), (origin + Point{200, 800}));
    EXPECT_EQ(VisibleRect::bottom(), (origin + Point{200, 0}));
    EXPECT_EQ(VisibleRect::center(), (origin + Point{200, 400}));
}

}  // namespace

/// In a program of its own: it is read once, and stays for all that follow.
TEST(VisibleRect, IsThePartOfTheDesignThatAWideFrameShows) {
    // This style starts the test program afresh for the child, so nothing that an earlier test has
    // read is carried over.
    GTEST_FLAG_SET(death_test_style, "threadsafe");
    EXPECT_EXIT(
        {
            expectThePartOfTheDesignThatAWideFrameShows();
            std::exit(testing::Test::HasFailure() ? EXIT_FAILURE : EXIT_SUCCESS);
        },
        testing::ExitedWithCode(EXIT_SUCCESS), "");
    GTEST_FLAG_SET(death_test_style, "fast");
}
