#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class ScrollTextTest : public BaseTest {
public:
    static const char* getName() { return "GUI.Scroll Text"; }
    static ScrollTextTest* create() {
        notBuilt("ScrollTextTest");
        return nullptr;
    }
};
