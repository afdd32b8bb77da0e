#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class BattleMainViewTest : public BaseTest {
public:
    static const char* getName() { return "Battle.BattleMainView"; }
    static BattleMainViewTest* create() {
        notBuilt("BattleMainViewTest");
        return nullptr;
    }
};
