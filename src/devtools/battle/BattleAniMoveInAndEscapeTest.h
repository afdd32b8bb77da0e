/*
 * Creating the scene creates its stage, and init() of the stage's base class empties the field,
 * then calls setupControls(), where the fighters and their steps are added.
 */
#pragma once

#include "devtools/battle/BattleAniSceneLayer.h"

class BattleMoveInAndEscapeTestLayer : public BattleAniSceneLayer {
public:
    static BattleMoveInAndEscapeTestLayer* create() {
        return engine::createWithInit<BattleMoveInAndEscapeTestLayer>();
    }

protected:
    void setupControls() override;
};

/// Some run to their places, and others leave the field.
class BattleAniMoveInAndEscapeTest : public BattleAniTest<BattleMoveInAndEscapeTestLayer> {
public:
    static const char* getName() { return "Battle.Move In and Escape"; }
    static BattleAniMoveInAndEscapeTest* create() { return new BattleAniMoveInAndEscapeTest; }
};
