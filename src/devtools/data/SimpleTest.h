#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class SimpleTest : public BaseTest {
public:
    static const char* getName() { return "Simple"; }
    static SimpleTest* create() {
        notBuilt("SimpleTest");
        return nullptr;
    }
};
