#pragma once

#include "devtools/navigator/BaseTest.h"

/// The least that a test scene can be. It leaves a line in each of the two logs.
class SimpleTest : public BaseTest {
public:
    static const char* getName() { return "Simple"; }
    static SimpleTest* create() { return new SimpleTest; }

    SimpleTest();
};
