#pragma once

#include "devtools/battle/BattleAniSceneLayer.h"

class BattleAniTestRangeFixPointLayer : public BattleAniSceneLayer {
public:
    static BattleAniTestRangeFixPointLayer* create() {
        return engine::createWithInit<BattleAniTestRangeFixPointLayer>();
    }

protected:
    void setupControls() override;
};

/// A spell hits three fighters, and its effect shows where they stand.
class BattleAniTestRangeFixPoint : public BattleAniTest<BattleAniTestRangeFixPointLayer> {
public:
    static const char* getName() { return "Battle.Range Fix Point"; }
    static BattleAniTestRangeFixPoint* create() { return new BattleAniTestRangeFixPoint; }
};
