#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class BattleAniTestRangeFixPoint : public BaseTest {
public:
    static const char* getName() { return "Battle.Range Fix Point"; }
    static BattleAniTestRangeFixPoint* create() {
        notBuilt("BattleAniTestRangeFixPoint");
        return nullptr;
    }
};
