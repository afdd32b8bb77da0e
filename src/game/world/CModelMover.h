#pragma once

#include <vector>

#include "platform/engine/base/Geometry.h"

class CModel;

/// Walks its model over the map, a step a cell. Steps have the numbers that QVPathFinder gives the
/// directions; 0 waits for as long as a step takes.
///
/// It counts ticks, as the director does, not time. A step always ends exactly on a cell, and the next way
/// starts there. Who follows the model walks the same steps later (CModelQueue).
class CModelMover {
public:
    struct Cell {
        int x = 0;
        int y = 0;
    };

    explicit CModelMover(CModel* model);

    /// Finds a way there and starts; without one it stands, and answers false.
    bool initMove(int gx, int gy);
    void cancelMove(bool standStill = true);  ///< It still glides to the end of its step.
    void standAt(int gx, int gy);             ///< For whoever places the model: neither step nor way is left.
    Cell getCell() const { return m_cell; }   ///< Where the model stands, or where its step ends.
    bool isMoveDone() const { return m_moveList.empty() && !isStepping(); }
    const std::vector<int>& getMoveList() const { return m_moveList; }

    void setSpeed(float pixelsPerTick) { m_speed = pixelsPerTick; }
    void changeDirection(int direction);
    engine::Point getMovePixels(int direction) const;
    void moveUpdate(float seconds);  ///< By one tick, whatever the time.

    // For a leader
    void resetModelQueue(bool toPlace);  ///< Finds out anew who follows; they may take their places at once.
    int cancelModelQueueMove(bool standStill);  ///< Ends the way, and the followers' behind the model.
    void handleModelQueueMove();                ///< Tells the followers of a new way.

    // For a follower: the member at place i keeps i of its leader's steps for later
    void updateFollowerMoveList(const std::vector<int>& steps, int place);
    void cancelFollowing(bool standStill);  ///< Forgets them all.
    void shortenBy(size_t steps);           ///< The leader won't walk the last ones.

    void printMove() const;

private:
    static constexpr int NoStep = -1;

    bool isStepping() const { return m_currentStep != NoStep; }
    void beginStep(int direction);
    void updateMovePositionByFrame();
    void endStep();

    CModel* m_model;              // owns the mover
    std::vector<int> m_moveList;  // still to walk
    std::vector<int> m_toBeMovedList;
    float m_speed;
    int m_facing = 0;

    Cell m_cell;
    int m_currentStep = NoStep;
    Cell m_from;
    float m_walked = 0;
    int m_waitedFrames = 0;
};

void testPrintIntVector(const char* name, const std::vector<int>& values);  ///< In the log, a line for each.
