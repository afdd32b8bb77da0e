/*
 * Test named Blessing, with a log of rewards and two views to open.
 */
#pragma once

#include "devtools/screen/ScreenTest.h"

/// Donations and prayers.
class BlessingTest : public ScreenTest {
public:
    static const char* getName() { return "Blessing"; }
    static BlessingTest* create() { return new BlessingTest; }

    BlessingTest();
};
