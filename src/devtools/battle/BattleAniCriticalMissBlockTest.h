/*
 * Pairs a scene with its stage: the scene's constructor creates the stage, and the stage's init()
 * in the base class clears the field before it calls setupControls() for fighters and steps.
 */
#pragma once

#include "devtools/battle/BattleAniSceneLayer.h"

class BattleCriticalMissBlockTestLayer : public BattleAniSceneLayer {
public:
    static BattleCriticalMissBlockTestLayer* create() {
        return engine::createWithInit<BattleCriticalMissBlockTestLayer>();
    }

protected:
    void setupControls() override;
};

/// A heavy blow, one that misses and one that is blocked.
class BattleAniCriticalMissBlockTest : public BattleAniTest<BattleCriticalMissBlockTestLayer> {
public:
    static const char* getName() { return "Battle.Critical Miss Block"; }
    static BattleAniCriticalMissBlockTest* create() { return new BattleAniCriticalMissBlockTest; }
};
