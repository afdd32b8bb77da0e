#pragma once

#include <vector>

#include "platform/engine/base/Geometry.h"

class CModel;

/// Walks its model over the map. Each step leads to the next cell. A step is the number of its direction, as
/// in QVPathFinder. Step 0 only waits, for as long as a step takes.
///
/// It counts the director's ticks, not seconds. A step always ends exactly on a cell, and the next walk
/// starts there. Followers of the model walk the same steps later (CModelQueue).
class CModelMover {
public:
    struct Cell {
        int x = 0;
        int y = 0;
    };

    explicit CModelMover(CModel* model);

    /// Finds a way to the cell and starts. False when there is no way: the model stands still.
    bool initMove(int gx, int gy);
    void cancelMove(bool standStill = true);  ///< The model still finishes its current step.
    void standAt(int gx, int gy);  ///< Ends the walk at once. CModel calls it when it places the model.
    Cell getCell() const { return m_cell; }  ///< Where the model stands, or where its step ends.
    bool isMoveDone() const { return m_moveList.empty() && !isStepping(); }
    const std::vector<int>& getMoveList() const { return m_moveList; }

    void setSpeed(float pixelsPerTick) { m_speed = pixelsPerTick; }
    void changeDirection(int direction);
    engine::Point getMovePixels(int direction) const;
    void moveUpdate(float seconds);  ///< Walks for one tick, whatever `seconds` says.

    // For a leader
    /// Finds out anew who follows. With `toPlace`, the followers come to the leader at once.
    void resetModelQueue(bool toPlace);
    int cancelModelQueueMove(bool standStill);  ///< Ends the walk of the leader and of the followers.
    void handleModelQueueMove();                ///< Gives the followers the steps of a new walk.

    // For a follower. The one at place i stays i steps behind the leader
    void updateFollowerMoveList(const std::vector<int>& steps, int place);
    void cancelFollowing(bool standStill);  ///< Forgets all steps of the leader.
    void shortenBy(size_t steps);           ///< Forgets the last steps, as the leader doesn't walk them.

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

/// Writes a line for each value to the log.
void testPrintIntVector(const char* name, const std::vector<int>& values);
