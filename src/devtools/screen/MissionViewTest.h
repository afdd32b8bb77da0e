/*
 * Declares a screen whose constructor does the work by building its menu.
 */
#pragma once

#include "devtools/screen/ScreenTest.h"

/// Missions in a list.
class MissionViewTest : public ScreenTest {
public:
    static const char* getName() { return "MissionView"; }
    static MissionViewTest* create() { return new MissionViewTest; }

    MissionViewTest();
};
