#pragma once

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Node.h"

class CModel;

/// Turns a tap on the map into a walk, and marks the target on the ground.
class TAVPlayerMoveController {
public:
    ~TAVPlayerMoveController();

    void onMove(float x, float y);  ///< Walks to the model or the cell at this point, in world pixels.
    void moveToModel(CModel* model);
    void moveToPosition(int gx, int gy);

    void update(float seconds);  ///< In the seconds of CWorld::update.
    void removeIndicator();      ///< Removes the mark from the ground.

private:
    void createNormalIndicator();
    void createSelectNPCIndicator();
    void createCannotMoveIndicator();
    void createIndicator();
    void addSprite(int file, int animation, int loops = 0);
    void setIndicatorPosition(int gx, int gy);

    engine::Ref<engine::Node> m_indicator;
    float m_timeLeft = 0;  // only for a mark that doesn't stay until the walk ends
    bool m_staysWhileWalking = false;
};
