#pragma once

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Node.h"

class CModel;

/// Turns a tap on the map into a walk, and marks on the ground where it goes.
class TAVPlayerMoveController {
public:
    ~TAVPlayerMoveController();

    void onMove(float x, float y);  ///< To whoever or whatever is at this place of the world.
    void moveToModel(CModel* model);
    void moveToPosition(int gx, int gy);

    void update(float seconds);  ///< By the world's clock.
    void removeIndicator();      ///< The mark.

private:
    void createNormalIndicator();
    void createSelectNPCIndicator();
    void createCannotMoveIndicator();
    void createIndicator();
    void addSprite(int file, int animation, int loops = 0);
    void setIndicatorPosition(int gx, int gy);

    engine::Ref<engine::Node> m_indicator;
    float m_timeLeft = 0;  // of a mark that doesn't wait for the end of the walk
    bool m_staysWhileWalking = false;
};
