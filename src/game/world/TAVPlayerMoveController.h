#pragma once

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Node.h"

class CModel;

/// Turns a tap on the map into a walk, and marks on the ground where it goes.
class TAVPlayerMoveController {
public:
    TAVPlayerMoveController();
    ~TAVPlayerMoveController();

    void onMove(float x, float y);  ///< In world pixels.
    void moveToModel(CModel* model);
    void moveToPosition(int gx, int gy);
    void update(float seconds);  ///< By the world's clock.
    void removeIndicator();
};
