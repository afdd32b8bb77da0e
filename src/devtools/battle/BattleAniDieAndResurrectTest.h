/*
 * The stage adds its fighters and steps in setupControls(), which the base class calls from init()
 * after clearing the field, and the scene only has to create that stage.
 */
#pragma once

#include "devtools/battle/BattleAniSceneLayer.h"

class BattleDieAndResurrectTestLayer : public BattleAniSceneLayer {
public:
    static BattleDieAndResurrectTestLayer* create() {
        return engine::createWithInit<BattleDieAndResurrectTestLayer>();
    }

protected:
    void setupControls() override;
};

/// A spell kills somebody, and a friend brings him back.
class BattleAniDieAndResurrectTest : public BattleAniTest<BattleDieAndResurrectTestLayer> {
public:
    static const char* getName() { return "Battle.Die and Resurrect"; }
    static BattleAniDieAndResurrectTest* create() { return new BattleAniDieAndResurrectTest; }
};
