#pragma once

#include "platform/engine/base/Weak.h"

class CMapPlayer;
class CModel;
class CNPC;

/// Notices whom the own player has reached: NPCs begin their stories, a search across maps goes on, and
/// enemies in a fight for a territory are attacked.
class TAVPlayerCollisionHandler {
public:
    void update();  ///< Once a frame, while no story runs.

    // Whom the player has touched last: that one isn't touched again before somebody else is, or a tap.
    CNPC* getLastNPC() const;
    void setLastNPC(CNPC* npc);
    void forgetLastTouched();  ///< The player too.
};
