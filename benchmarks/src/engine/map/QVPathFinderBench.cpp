#include "engine/map/QVPathFinder.h"

#include <cstdlib>

#include "benchmarks/support/Compared.h"
#include "benchmarks/support/CountedAllocations.h"

// The player taps the far corner of the largest map. The first way leads through the whole grid, from one end
// of each row to the other; in the second map it is the room around the cell that has no door. Beside them
// the same cells visited one after the other, without asking which way is the best. Goal: under 5 ms, and no
// allocation after the first search.

namespace {

constexpr int kSide = 127;
constexpr int kEnd = kSide - 1;

engine::Ref<QVBlockLayer> mapWhere(bool (*isBlocked)(int x, int y)) {
    std::vector<uint8_t> bits(QVBlockLayer::calcDataLength(kSide, kSide));
    for (int cell = 0; cell < kSide * kSide; ++cell) {
        if (isBlocked(cell % kSide, cell / kSide)) bits[cell / 8] |= 1 << cell % 8;
    }
    const auto layer = engine::adopt(new QVBlockLayer);
    layer->setGridSize(kSide, kSide);
    layer->setData(std::move(bits));
    return layer;
}

/// Every second row is a wall with one gap, in turn at its right and its left end.
bool isInWallOfMaze(int x, int y) {
    const int gap = y % 4 == 1 ? kEnd : 0;
    return y % 2 == 1 && x != gap;
}

bool isInWallOfRoom(int x, int y) {
    return std::max(std::abs(x - kEnd), std::abs(y - kEnd)) == 2;
}

void search(benchmark::State& state, QVBlockLayer* map, QVPathSolver::Result expected) {
    QVPathFinder finder;
    finder.setBlockLayer(map);
    std::vector<int> directions;
    const auto walk = [&] {
        if (finder.CalculateMovePath(0, 0, kEnd, kEnd) != expected) state.SkipWithError("wrong result");
        finder.FillLastPath(directions);
    };
    walk();
    const long before = counted_allocations::count();
    for (auto _ : state) walk();
    state.counters["allocations"] = static_cast<double>(counted_allocations::count() - before);
}

void visitAll(benchmark::State& state, const QVBlockLayer* map) {
    std::vector<int> cells;
    std::vector<bool> isVisited;
    for (auto _ : state) {
        cells.assign(1, 0);
        isVisited.assign(kSide * kSide, false);
        for (size_t next = 0; next < cells.size(); ++next) {
            const int x = cells[next] % kSide, y = cells[next] / kSide;
            for (int step = 0; step < 9; ++step) {
                const int toX = x + step % 3 - 1, toY = y + step / 3 - 1;
                if (map->isBlock(toX, toY) || isVisited[toX + toY * kSide]) continue;
                isVisited[toX + toY * kSide] = true;
                cells.push_back(toX + toY * kSide);
            }
        }
        benchmark::DoNotOptimize(cells.data());
    }
}

void PathThroughMaze(benchmark::State& state) {
    search(state, mapWhere(isInWallOfMaze), QVPathSolver::SOLVED);
}
void PathThroughMaze_cellsVisited(benchmark::State& state) {
    visitAll(state, mapWhere(isInWallOfMaze));
}
void PathIntoClosedRoom(benchmark::State& state) {
    search(state, mapWhere(isInWallOfRoom), QVPathSolver::NO_SOLUTION);
}
void PathIntoClosedRoom_cellsVisited(benchmark::State& state) {
    visitAll(state, mapWhere(isInWallOfRoom));
}

}  // namespace

BENCHMARK(PathThroughMaze)->Apply(compared);
BENCHMARK(PathThroughMaze_cellsVisited)->Apply(compared);
BENCHMARK(PathIntoClosedRoom)->Apply(compared);
BENCHMARK(PathIntoClosedRoom_cellsVisited)->Apply(compared);
