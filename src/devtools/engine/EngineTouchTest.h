#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class EngineTouchTest : public BaseTest {
public:
    static const char* getName() { return "engine.Touch"; }
    static EngineTouchTest* create() {
        notBuilt("EngineTouchTest");
        return nullptr;
    }
};
