/*
 * The scene creates its stage when it is built, and the stage's base class clears the field before
 * it calls setupControls() to add fighters and queue steps.
 */
#pragma once

#include "devtools/battle/BattleAniSceneLayer.h"

class BattleAniTestMeleeLayer : public BattleAniSceneLayer {
public:
    static BattleAniTestMeleeLayer* create() { return engine::createWithInit<BattleAniTestMeleeLayer>(); }

protected:
    void setupControls() override;
};

/// A fighter runs to another one and strikes three times.
class BattleAniTestMelee : public BattleAniTest<BattleAniTestMeleeLayer> {
public:
    static const char* getName() { return "Battle.Melee"; }
    static BattleAniTestMelee* create() { return new BattleAniTestMelee; }
};
