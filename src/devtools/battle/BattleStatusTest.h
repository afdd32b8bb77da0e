#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class BattleStatusTest : public BaseTest {
public:
    static const char* getName() { return "Battle.Status"; }
    static BattleStatusTest* create() {
        notBuilt("BattleStatusTest");
        return nullptr;
    }
};
