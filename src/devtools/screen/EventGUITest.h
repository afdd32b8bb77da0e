#pragma once

#include "devtools/screen/ScreenTest.h"

enum class MissionViewMode;

/// What NPCs say: portraits, narrations, dialogs and missions.
class EventGUITest : public ScreenTest {
public:
    static const char* getName() { return "event.EventGUI"; }
    static EventGUITest* create() { return new EventGUITest; }

    EventGUITest();

private:
    void openSampleMission(int level, MissionViewMode mode);
};
