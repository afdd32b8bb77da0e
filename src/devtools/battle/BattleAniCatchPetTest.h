#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class BattleAniCatchPetTest : public BaseTest {
public:
    static const char* getName() { return "Battle.Catch Pet"; }
    static BattleAniCatchPetTest* create() {
        notBuilt("BattleAniCatchPetTest");
        return nullptr;
    }
};
