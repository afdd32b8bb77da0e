/*
 * Answers walking requests on a grid of cells. Cheap checks come first: the grid's bounds, a
 * blocked end, then a small flood fill around the end. After them QVPathSolver searches, calling
 * back for neighbours and distance estimates. The solved path stays in `m_lastPath` as cell
 * indexes, which `FillLastPath` turns into directions, until the next request or block layer
 * clears it.
 */
#include "engine/map/QVPathFinder.h"

#include <cmath>

namespace {

struct Step {
    int dx;
    int dy;
    float cost;
};
constexpr Step kSteps[] = {{1, 0, 1},  {1, 1, 1.41f},   {0, 1, 1},  {-1, 1, 1.41f},
                           {-1, 0, 1}, {-1, -1, 1.41f}, {0, -1, 1}, {1, -1, 1.41f}};

int sign(int value) {
    return (value > 0) - (value < 0);
}

}  // namespace

QVPathFinder* QVPathFinder::instance() {
    static QVPathFinder finder;
    return &finder;
}

QVPathFinder::QVPathFinder() : m_solver(this) {}

void QVPathFinder::setBlockLayer(QVBlockLayer* layer) {
    m_blockLayer = layer;
    // The path holds indexes into the old grid, which may mean other cells in a new one.
    m_lastPath.clear();
}

QVPathSolver::Result QVPathFinder::CalculateMovePath(int startX, int startY, int endX, int endY) {
    m_lastPath.clear();
    if (!m_blockLayer || !m_blockLayer->isInGrid(startX, startY) || !m_blockLayer->isInGrid(endX, endY)) {
        return QVPathSolver::NO_SOLUTION;
    }
    const int start = XYToNode(startX, startY);
    const int end = XYToNode(endX, endY);
    // Equal cells skip these checks, so the solver answers START_END_SAME even on a blocked cell.
    if (start != end && (!Passable(endX, endY) || isInClosedRoom(end, start))) {
        return QVPathSolver::NO_SOLUTION;
    }
    float cost = 0;
    return m_solver.Solve(start, end, m_lastPath, cost);
}

/// Whether `cell` lies in a small closed room, from which no way leads to `outside`. The search itself begins
/// outside, and would look at the whole map before it knew this.
bool QVPathFinder::isInClosedRoom(int cell, int outside) {
    constexpr size_t kLargestRoom = 200;
    constexpr float kOneStep = 1.5f;
    m_room.assign(1, cell);
    m_isInRoom.assign(m_blockLayer->getGridWidth() * m_blockLayer->getGridHeight(), false);
    m_isInRoom[cell] = true;
    // `m_room` is both the list of found cells and the queue; running out of it means that the
    // room is closed.
    for (size_t next = 0; next < m_room.size(); ++next) {
        // Being one step away is enough, so a start on a blocked cell is still reached: a diagonal
        // neighbour is about 1.41 away, cells further off at least 2. More than 200 cells are left
        // to the real search.
        if (m_room.size() > kLargestRoom || LeastCostEstimate(m_room[next], outside) < kOneStep) return false;
        m_neighbours.clear();
        AdjacentCost(m_room[next], m_neighbours);
        for (const auto& [neighbour, cost] : m_neighbours) {
            if (m_isInRoom[neighbour]) continue;
            m_isInRoom[neighbour] = true;
            m_room.push_back(neighbour);
        }
    }
    return true;
}

void QVPathFinder::FillLastPath(std::vector<int>& directions) const {
    directions.clear();
    for (size_t i = 1; i < m_lastPath.size(); ++i) {
        const auto [x0, y0] = m_blockLayer->getXYByIndex(m_lastPath[i - 1]);
        const auto [x1, y1] = m_blockLayer->getXYByIndex(m_lastPath[i]);
        directions.push_back(getDirectionFromIndexChange(x0, y0, x1, y1));
    }
}

int QVPathFinder::getDirectionFromIndexChange(int x0, int y0, int x1, int y1) {
    constexpr int kDirections[3][3] = {{5, 4, 6}, {2, 0, 1}, {7, 3, 8}};  // up, level, down
    // From 4, 4 to 5, 3 the signs are 1 across and -1 down, which picks row 0, column 2: direction
    // 6, right up.
    return kDirections[sign(y1 - y0) + 1][sign(x1 - x0) + 1];
}

float QVPathFinder::LeastCostEstimate(int from, int to) {
    const auto [x0, y0] = m_blockLayer->getXYByIndex(from);
    const auto [x1, y1] = m_blockLayer->getXYByIndex(to);
    const double dx = x1 - x0;
    const double dy = y1 - y0;
    return static_cast<float>(std::sqrt(dx * dx + dy * dy));
}

void QVPathFinder::AdjacentCost(int state, std::vector<std::pair<int, float>>& neighbours) {
    const auto [x, y] = m_blockLayer->getXYByIndex(state);
    for (const Step& step : kSteps) {
        if (Passable(x + step.dx, y + step.dy)) {
            neighbours.emplace_back(XYToNode(x + step.dx, y + step.dy), step.cost);
        }
    }
}
