#pragma once

#include "devtools/screen/ScreenTest.h"

/// What a prayer looks like.
class PrayAniTest : public ScreenTest {
public:
    static const char* getName() { return "PrayAniTest"; }
    static PrayAniTest* create() { return new PrayAniTest; }

    PrayAniTest();
};
