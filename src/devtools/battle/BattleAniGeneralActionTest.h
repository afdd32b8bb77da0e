#pragma once

#include "devtools/battle/BattleAniSceneLayer.h"

class BattleGeneralActionTestLayer : public BattleAniSceneLayer {
public:
    static BattleGeneralActionTestLayer* create() {
        return engine::createWithInit<BattleGeneralActionTestLayer>();
    }

protected:
    void setupControls() override;
};

/// A blow, and one in return that is blocked.
class BattleAniGeneralActionTest : public BattleAniTest<BattleGeneralActionTestLayer> {
public:
    static const char* getName() { return "Battle.General Action"; }
    static BattleAniGeneralActionTest* create() { return new BattleAniGeneralActionTest; }
};
