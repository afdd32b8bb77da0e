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

/// A fighter strikes another one, who strikes back. The second blow is blocked.
class BattleAniGeneralActionTest : public BattleAniTest<BattleGeneralActionTestLayer> {
public:
    static const char* getName() { return "Battle.General Action"; }
    static BattleAniGeneralActionTest* create() { return new BattleAniGeneralActionTest; }
};
