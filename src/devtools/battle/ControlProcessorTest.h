#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class ControlProcessorTest : public BaseTest {
public:
    static const char* getName() { return "Battle.ControlProcessor"; }
    static ControlProcessorTest* create() {
        notBuilt("ControlProcessorTest");
        return nullptr;
    }
};
