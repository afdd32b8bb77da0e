#pragma once

#include "devtools/battle/BattleAniSceneLayer.h"

/// A touch hits the fighter below it. A moving finger hits again and again.
class BattleDamageTestLayer : public BattleAniSceneLayer {
public:
    static BattleDamageTestLayer* create() { return engine::createWithInit<BattleDamageTestLayer>(); }
    bool onTouchBegan(engine::Touch* touch) override;
    void onTouchMoved(engine::Touch* touch) override;

protected:
    void setupControls() override;

private:
    static void hitAt(const engine::Point& point);

    engine::Point m_lastHit;
};

/// The numbers that rise from fighters when they are hit.
class BattleDamageNumberTest : public BattleAniTest<BattleDamageTestLayer> {
public:
    static const char* getName() { return "Battle.Damage Number"; }
    static BattleDamageNumberTest* create() { return new BattleDamageNumberTest; }
};
