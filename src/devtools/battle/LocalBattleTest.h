#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class LocalBattleTest : public BaseTest {
public:
    static const char* getName() { return "Battle.Local Battle"; }
    static LocalBattleTest* create() {
        notBuilt("LocalBattleTest");
        return nullptr;
    }
};
