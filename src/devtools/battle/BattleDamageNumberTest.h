#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class BattleDamageNumberTest : public BaseTest {
public:
    static const char* getName() { return "Battle.Damage Number"; }
    static BattleDamageNumberTest* create() {
        notBuilt("BattleDamageNumberTest");
        return nullptr;
    }
};
