#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class BattleAniRecoverHPMPTest : public BaseTest {
public:
    static const char* getName() { return "Battle.Recover HP/MP"; }
    static BattleAniRecoverHPMPTest* create() {
        notBuilt("BattleAniRecoverHPMPTest");
        return nullptr;
    }
};
