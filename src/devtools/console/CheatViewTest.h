#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class CheatViewTest : public BaseTest {
public:
    static const char* getName() { return "CheatView"; }
    static CheatViewTest* create() {
        notBuilt("CheatViewTest");
        return nullptr;
    }
};
