#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class BattleAniDieAndResurrectTest : public BaseTest {
public:
    static const char* getName() { return "Battle.Die and Resurrect"; }
    static BattleAniDieAndResurrectTest* create() {
        notBuilt("BattleAniDieAndResurrectTest");
        return nullptr;
    }
};
