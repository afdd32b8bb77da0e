#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class BattleAniTestMelee : public BaseTest {
public:
    static const char* getName() { return "Battle.Melee"; }
    static BattleAniTestMelee* create() {
        notBuilt("BattleAniTestMelee");
        return nullptr;
    }
};
