#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class BattleAniCriticalMissBlockTest : public BaseTest {
public:
    static const char* getName() { return "Battle.Critical Miss Block"; }
    static BattleAniCriticalMissBlockTest* create() {
        notBuilt("BattleAniCriticalMissBlockTest");
        return nullptr;
    }
};
