#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class BattleRecordTest : public BaseTest {
public:
    static const char* getName() { return "BattleRecord"; }
    static BattleRecordTest* create() {
        notBuilt("BattleRecordTest");
        return nullptr;
    }
};
