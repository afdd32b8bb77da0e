/*
 * Declares the test screen for the popup, with its name and factory.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class DemoPopupTest : public BaseTest {
public:
    static const char* getName() { return "DemoPopup"; }
    static DemoPopupTest* create() { return new DemoPopupTest; }

    DemoPopupTest();
};
