#pragma once

#include "devtools/battle/BattleAniSceneLayer.h"

class BattleCatchPetTestLayer : public BattleAniSceneLayer {
public:
    static BattleCatchPetTestLayer* create() { return engine::createWithInit<BattleCatchPetTestLayer>(); }

protected:
    void setupControls() override;
};

/// A net misses a monster, and the next one catches it.
class BattleAniCatchPetTest : public BattleAniTest<BattleCatchPetTestLayer> {
public:
    static const char* getName() { return "Battle.Catch Pet"; }
    static BattleAniCatchPetTest* create() { return new BattleAniCatchPetTest; }
};
