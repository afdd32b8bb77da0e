/*
 * Declares a screen with a single menu entry, whose work is done in a private method.
 */
#pragma once

#include "devtools/screen/ScreenTest.h"

/// The animations for completed missions.
class MissionAniTest : public ScreenTest {
public:
    static const char* getName() { return "MissionAniTest"; }
    static MissionAniTest* create() { return new MissionAniTest; }

    MissionAniTest();

private:
    void openMissions();
};
