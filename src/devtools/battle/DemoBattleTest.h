#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class DemoBattleTest : public BaseTest {
public:
    static const char* getName() { return "Battle.Demo Battle"; }
    static DemoBattleTest* create() {
        notBuilt("DemoBattleTest");
        return nullptr;
    }
};
