#pragma once

#include "devtools/battle/BattleAniSceneLayer.h"
#include "game/battle/TAVBattlePlanEventHandler.h"

/// A touch on a fighter makes the player attack him, unless a round is playing.
class DemoTestSceneLayer : public BattleAniSceneLayer {
public:
    static DemoTestSceneLayer* create() { return engine::createWithInit<DemoTestSceneLayer>(); }
    void update(float seconds) override;
    bool onTouchBegan(engine::Touch* touch) override;
    void onTouchMoved(engine::Touch* /*touch*/) override {}

private:
    bool m_hasEnded = true;
};

/// A fight without controls and without a server. It lasts two rounds.
class DemoBattleTest : public BaseTest, public TAVBattlePlanEventHandler {
public:
    static const char* getName() { return "Battle.Demo Battle"; }
    static DemoBattleTest* create() { return new DemoBattleTest; }
    DemoBattleTest();

    void handlePlan(CBattlePlan* plan) override;
};
