#pragma once

#include "devtools/screen/ScreenTest.h"

/// The animation of a prayer.
class PrayAniTest : public ScreenTest {
public:
    static const char* getName() { return "PrayAniTest"; }
    static PrayAniTest* create() { return new PrayAniTest; }

    PrayAniTest();
};
