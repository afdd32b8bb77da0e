/*
 * Declares a test scene with a static name and a factory that returns it from plain new.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class TestHelperUITest : public BaseTest {
public:
    static const char* getName() { return "GUI.TestHelperUI"; }
    static TestHelperUITest* create() { return new TestHelperUITest; }

    TestHelperUITest();
};
