#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class BattleAniGeneralActionTest : public BaseTest {
public:
    static const char* getName() { return "Battle.General Action"; }
    static BattleAniGeneralActionTest* create() {
        notBuilt("BattleAniGeneralActionTest");
        return nullptr;
    }
};
