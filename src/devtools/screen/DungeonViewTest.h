#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class DungeonViewTest : public BaseTest {
public:
    static const char* getName() { return "DungeonView"; }
    static DungeonViewTest* create() {
        notBuilt("DungeonViewTest");
        return nullptr;
    }
};
