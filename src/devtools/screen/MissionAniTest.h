#pragma once

#include "devtools/screen/ScreenTest.h"

/// What shows when missions are complete.
class MissionAniTest : public ScreenTest {
public:
    static const char* getName() { return "MissionAniTest"; }
    static MissionAniTest* create() { return new MissionAniTest; }

    MissionAniTest();

private:
    void openMissions();
};
