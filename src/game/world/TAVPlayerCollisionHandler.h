#pragma once

#include "platform/engine/base/Weak.h"

class CMapPlayer;
class CModel;
class CNPC;

/// Notices when the own player reaches somebody: NPCs begin their stories, a search across maps goes on, and
/// enemies in a fight for a territory are attacked.
///
/// The last NPC that he has touched is ignored until he touches another one, taps a model, or fights. Between
/// two attacks on enemies there are at least three seconds.
class TAVPlayerCollisionHandler {
public:
    void update();  ///< Once a frame, while no story runs.

    CNPC* getLastNPC() const { return m_lastNPC; }
    void setLastNPC(CNPC* npc);
    void forgetLastTouched();  ///< The last NPC and the last player may be touched again now.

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
