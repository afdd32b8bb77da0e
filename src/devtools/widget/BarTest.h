#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class BarTest : public BaseTest {
public:
    static const char* getName() { return "GUI.Bar"; }
    static BarTest* create() {
        notBuilt("BarTest");
        return nullptr;
    }
};
