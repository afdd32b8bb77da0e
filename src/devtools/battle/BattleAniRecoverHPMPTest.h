#pragma once

#include "devtools/battle/BattleAniSceneLayer.h"

class BattleRecoverHPMPTestLayer : public BattleAniSceneLayer {
public:
    static BattleRecoverHPMPTestLayer* create() {
        return engine::createWithInit<BattleRecoverHPMPTestLayer>();
    }

protected:
    void setupControls() override;
};

/// A player heals his pet, and gets magic points back from it.
class BattleAniRecoverHPMPTest : public BattleAniTest<BattleRecoverHPMPTestLayer> {
public:
    static const char* getName() { return "Battle.Recover HP/MP"; }
    static BattleAniRecoverHPMPTest* create() { return new BattleAniRecoverHPMPTest; }
};
