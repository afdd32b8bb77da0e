#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class TestHelperUITest : public BaseTest {
public:
    static const char* getName() { return "GUI.TestHelperUI"; }
    static TestHelperUITest* create() {
        notBuilt("TestHelperUITest");
        return nullptr;
    }
};
