/*
 * Declares the test screen for bars, with its name and factory.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class BarTest : public BaseTest {
public:
    static const char* getName() { return "GUI.Bar"; }
    static BarTest* create() { return new BarTest; }

    BarTest();
};
