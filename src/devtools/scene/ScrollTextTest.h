/*
 * Test named GUI.Scroll Text, for texts that are longer than their windows.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class ScrollTextTest : public BaseTest {
public:
    static const char* getName() { return "GUI.Scroll Text"; }
    static ScrollTextTest* create() { return new ScrollTextTest; }

    ScrollTextTest();
};
