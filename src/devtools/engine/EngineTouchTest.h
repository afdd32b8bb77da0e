/*
 * Declares a scene without sub-tests, whose constructor adds its two children.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class EngineTouchTest : public BaseTest {
public:
    static const char* getName() { return "engine.Touch"; }
    static EngineTouchTest* create() { return new EngineTouchTest; }

    EngineTouchTest();
};
