#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class BattleAniTestRange : public BaseTest {
public:
    static const char* getName() { return "Battle.Range"; }
    static BattleAniTestRange* create() {
        notBuilt("BattleAniTestRange");
        return nullptr;
    }
};
