#pragma once

#include "platform/engine/base/Weak.h"

class CMapPlayer;
class CModel;
class CNPC;

/// Notices whom the own player has reached: NPCs begin their stories, a search across maps goes on, and
/// enemies in a fight for a territory are attacked.
///
/// Who was touched last isn't touched again before somebody else is, or a model has been tapped.
class TAVPlayerCollisionHandler {
public:
    void update();  ///< Once a frame, while no story runs.

    CNPC* getLastNPC() const { return m_lastNPC; }
    void setLastNPC(CNPC* npc);
    void forgetLastTouched();  ///< The player too: both may be touched again at once.

private:
    void updateWaitTime();
    void updateCollisionWithTarget(CModel* target);
    void updateCollisionWithAllNPC();
    bool updateCollisionWithNPC(CNPC* npc);
    void updateCollsionWithFindPathModeNPC();
    void updateCollisionWithAllPlayer();
    void handleGuildBattle(CModel* model);
    void touch(CNPC* npc);
    void onCollide(CNPC* npc);

    engine::Weak<CNPC> m_lastNPC;
    engine::Weak<CMapPlayer> m_lastMapPlayer;
    float m_waitTime = 0;  // until the next attack
};
