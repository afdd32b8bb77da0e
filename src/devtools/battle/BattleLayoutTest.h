#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class BattleLayoutTest : public BaseTest {
public:
    static const char* getName() { return "Battle.Layout"; }
    static BattleLayoutTest* create() {
        notBuilt("BattleLayoutTest");
        return nullptr;
    }
};
