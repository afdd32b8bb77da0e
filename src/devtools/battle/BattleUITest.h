#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class BattleUITest : public BaseTest {
public:
    static const char* getName() { return "Battle.BattleUI"; }
    static BattleUITest* create() {
        notBuilt("BattleUITest");
        return nullptr;
    }
};
