#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class BattleAniMoveInAndEscapeTest : public BaseTest {
public:
    static const char* getName() { return "Battle.Move In and Escape"; }
    static BattleAniMoveInAndEscapeTest* create() {
        notBuilt("BattleAniMoveInAndEscapeTest");
        return nullptr;
    }
};
