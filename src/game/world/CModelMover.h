#pragma once

#include <vector>

#include "platform/engine/base/Geometry.h"

class CModel;

/// Walks its model over the map, a step a cell, as QVPathFinder numbers the directions; 0 waits for as long
/// as a step takes.
///
/// It counts frames, not time. A step always ends exactly on a cell, and the next way starts there. Who
/// follows the model walks the same steps later (CModelQueue).
class CModelMover {
public:
    explicit CModelMover(CModel* model);

    bool initMove(int gx,
                  int gy);  ///< Finds a way there and starts; false, and it stands, when there is none.
    void cancelMove(bool standStill = true);  ///< It still walks to the end of its step.
    void
    endStep();  ///< For whoever places the model: no step in progress, no way, no waiting followers' steps.
    bool isMoveDone() const { return m_moveList.empty() && m_currentStep < 0; }
    const std::vector<int>& getMoveList() const { return m_moveList; }

    void setSpeed(float pixelsPerFrame);
    void changeDirection(int direction);
    engine::Point getMovePixels(int direction) const;
    void moveUpdate(float /*seconds*/);  ///< One frame.

    // Whoever follows

    void resetModelQueue(bool toPlace);  ///< Finds out anew who does; they may take their places at once.
    int cancelModelQueueMove(bool standStill);
    void handleModelQueueMove();
    void updateFollowerMoveList(const std::vector<int>& steps, CModel* follower, int place);
    void cancelFollowing(bool standStill);  ///< As a follower: forgets all steps, those to come too.

    void printMove() const;

private:
    void updateMovePositionByFrame(int direction);

    std::vector<int> m_moveList;
    std::vector<int> m_toBeMovedList;  // a follower's: steps of the leader that it will walk later
    CModel* m_model;                   // owns the mover
    engine::Point m_speed;
    int m_currentStep = -1;
    int m_facing = 0;
    engine::Point m_walked;  // inside the current cell
    int m_waitedFrames = 0;
};
