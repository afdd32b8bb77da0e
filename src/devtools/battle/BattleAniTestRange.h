/*
 * Pairs a layer, which sets up the fighters and their animation, with the test class that passes
 * this layer to BattleAniTest as template argument.
 */
#pragma once

#include "devtools/battle/BattleAniSceneLayer.h"

class BattleAniTestRangeLayer : public BattleAniSceneLayer {
public:
    static BattleAniTestRangeLayer* create() { return engine::createWithInit<BattleAniTestRangeLayer>(); }

protected:
    void setupControls() override;
};

/// Something flies from one player to four others.
class BattleAniTestRange : public BattleAniTest<BattleAniTestRangeLayer> {
public:
    static const char* getName() { return "Battle.Range"; }
    static BattleAniTestRange* create() { return new BattleAniTestRange; }
};
