#pragma once

#include "devtools/navigator/BaseTest.h"
#include "platform/engine/tree/Layer.h"

/// The 20 positions with their numbers: where each can be touched, and where its fighter's feet are.
class BattleLayoutTestLayer : public engine::Layer {
public:
    static BattleLayoutTestLayer* create() { return engine::createWithInit<BattleLayoutTestLayer>(); }
    bool init() override;

    void draw() override;
    bool onTouchBegan(engine::Touch* touch) override;
    void onTouchMoved(engine::Touch* touch) override;
    int getSelectedPosition() const { return m_selected; }

private:
    void select(const engine::Point& point);

    int m_selected = -1;
};

class BattleLayoutTest : public BaseTest {
public:
    static const char* getName() { return "Battle.Layout"; }
    static BattleLayoutTest* create() { return new BattleLayoutTest; }
    BattleLayoutTest();
};
