/*
 * Looks for ways on small drawn maps and checks the result code and the steps. CalculateMovePath
 * keeps the way it finds and FillLastPath hands it out, so they are called in that order. The
 * result is 0 for a way, 1 for none and 2 when start and target are the same cell. Steps are
 * numbers, such as 1 for right and 8 for right and down, with y growing downwards.
 */
#include "engine/map/QVPathFinder.h"

#include <gtest/gtest.h>

#include "tests/support/DrawnBlocks.h"

namespace {

/// A finder on a map drawn with '#' for blocked cells.
QVPathFinder finderOn(const std::vector<std::string>& rows) {
    QVPathFinder finder;
    finder.setBlockLayer(drawnBlocks(rows));
    return finder;
}

}  // namespace

TEST(QVPathFinder, TellsTheWayStepByStep) {
    struct Case {
        const char* what;
        int x0, y0, x1, y1;
        int result;
        std::vector<int> directions;
    };
    // A blocked start can be left, as (5, 0) shows, but a blocked target such as (4, 2) can't be
    // entered.
    const Case cases[] = {
        {"to the right", 0, 0, 3, 0, 0, {1, 1, 1}},
        {"up and to the right", 0, 3, 1, 2, 0, {6}},
        {"down and to the left", 1, 2, 0, 3, 0, {7}},
        {"between two blocked cells", 3, 2, 4, 3, 0, {8}},
        {"nowhere", 2, 2, 2, 2, 2, {}},
        {"to a blocked cell", 0, 0, 4, 2, 1, {}},
        {"into a closed room", 0, 0, 6, 1, 1, {}},
        {"into a closed room out of its wall", 5, 0, 6, 1, 0, {8}},
        {"past the right edge, which is no cell of the next row", 0, 0, 8, 0, 1, {}},
        {"from outside", -1, 0, 3, 0, 1, {}},
    };
    QVPathFinder finder = finderOn({
        ".....###",
        ".....#.#",
        "....####",
        "...#....",
    });
    for (const Case& each : cases) {
        SCOPED_TRACE(each.what);
        EXPECT_EQ(finder.CalculateMovePath(each.x0, each.y0, each.x1, each.y1), each.result);
        // The 9 has to be gone afterwards: FillLastPath replaces what the vector holds, even when
        // there is no way.
        std::vector<int> directions{9};
        finder.FillLastPath(directions);
        EXPECT_EQ(directions, each.directions);
    }
}

TEST(QVPathFinder, WalksAroundWhatIsInTheWay) {
    QVPathFinder finder = finderOn({
        "......",
        "####.#",
        "......",
    });
    EXPECT_EQ(finder.CalculateMovePath(0, 0, 0, 2), QVPathSolver::SOLVED);
    std::vector<int> directions;
    finder.FillLastPath(directions);
    // The only gap is at (4, 1): four steps there and four back, with one diagonal step each.
    EXPECT_EQ(directions.size(), 8u);

    finder.setBlockLayer(nullptr);
    EXPECT_EQ(finder.CalculateMovePath(0, 0, 3, 0), QVPathSolver::NO_SOLUTION) << "the map is gone";
    // A search that fails also drops the way found before.
    finder.FillLastPath(directions);
    EXPECT_TRUE(directions.empty());
}
