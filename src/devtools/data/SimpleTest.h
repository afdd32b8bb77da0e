#pragma once

#include "devtools/navigator/BaseTest.h"

/// The smallest possible test scene. It writes a line to each of the two logs.
class SimpleTest : public BaseTest {
public:
    static const char* getName() { return "Simple"; }
    static SimpleTest* create() { return new SimpleTest; }

    SimpleTest();
};
