#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class BattleCursorTest : public BaseTest {
public:
    static const char* getName() { return "Battle.Cursor Test"; }
    static BattleCursorTest* create() {
        notBuilt("BattleCursorTest");
        return nullptr;
    }
};
