/*
 * Declares the test listed as "GUI.Full View"; create() returns a plain new object.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class FullViewTest : public BaseTest {
public:
    static const char* getName() { return "GUI.Full View"; }
    static FullViewTest* create() { return new FullViewTest; }

    FullViewTest();
};
