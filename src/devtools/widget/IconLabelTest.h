/*
 * Declares the test listed as "GUI.IconLabel", whose constructor sets up display and menu.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class IconLabelTest : public BaseTest {
public:
    static const char* getName() { return "GUI.IconLabel"; }
    static IconLabelTest* create() { return new IconLabelTest; }

    IconLabelTest();
};
