/*
 * Declares the layer for names, bars and statuses and the test around it. The layer overrides the
 * handler for a moving finger with an empty one, so dragging does not switch the info again.
 */
#pragma once

#include "devtools/battle/BattleAniSceneLayer.h"

/// A touch shows or hides names, bars and statuses.
class BattleStatusTestLayer : public BattleAniSceneLayer {
public:
    static BattleStatusTestLayer* create() { return engine::createWithInit<BattleStatusTestLayer>(); }
    bool onTouchBegan(engine::Touch* touch) override;
    void onTouchMoved(engine::Touch* /*touch*/) override {}

protected:
    void setupControls() override;
};

class BattleStatusTest : public BattleAniTest<BattleStatusTestLayer> {
public:
    static const char* getName() { return "Battle.Status"; }
    static BattleStatusTest* create() { return new BattleStatusTest; }
};
