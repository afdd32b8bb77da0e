/*
 * Declares the test listed as "GUI.Tab", set up entirely in its constructor.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class TabTest : public BaseTest {
public:
    static const char* getName() { return "GUI.Tab"; }
    static TabTest* create() { return new TabTest; }

    TabTest();
};
