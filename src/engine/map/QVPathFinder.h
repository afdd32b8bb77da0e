#pragma once

#include <vector>

#include "engine/map/QVBlockLayer.h"
#include "engine/map/QVPathSolver.h"
#include "platform/engine/base/Ref.h"

/// Finds the shortest walk between two cells of a map, and tells it step by step.
class QVPathFinder : public QVPathSolver::Graph {
public:
    static QVPathFinder* instance();
    QVPathFinder();

    void setBlockLayer(QVBlockLayer* layer);  ///< Call it for each new map; null blocks everything.

    /// Diagonal steps may pass between two blocked cells. There is no solution when the end is blocked, or
    /// when one of the cells lies outside the map.
    QVPathSolver::Result CalculateMovePath(int startX, int startY, int endX, int endY);
    /// The last path as a direction for each step: 1 right, 2 left, 3 down, 4 up, 5 left up, 6 right up, 7
    /// left down, 8 right down.
    void FillLastPath(std::vector<int>& directions) const;
    static int getDirectionFromIndexChange(int x0, int y0, int x1, int y1);  ///< 0 for no step.

    bool Passable(int x, int y) const { return m_blockLayer && !m_blockLayer->isBlock(x, y); }
    int GetMapType(int x, int y) const { return GetMapType(XYToNode(x, y)); }
    int GetMapType(int state) const { return m_blockLayer ? m_blockLayer->getBlockValue(state) : 0; }

    float LeastCostEstimate(int from, int to) override;
    void AdjacentCost(int state, std::vector<std::pair<int, float>>& neighbours) override;

private:
    int XYToNode(int x, int y) const { return m_blockLayer->getIndexByXY(x, y); }
    bool isInClosedRoom(int cell, int outside);

    QVPathSolver m_solver;
    std::vector<int> m_lastPath;
    engine::Ref<QVBlockLayer> m_blockLayer;

    // The cells around the end that `isInClosedRoom` has found.
    std::vector<int> m_room;
    std::vector<bool> m_isInRoom;
    std::vector<std::pair<int, float>> m_neighbours;
};
