#pragma once

#include "devtools/screen/ScreenTest.h"

class PanelMugshotDialog;
enum class MissionViewMode;

/// What NPCs say: portraits, narrations, dialogs and missions.
class EventGUITest : public ScreenTest {
public:
    static const char* getName() { return "event.EventGUI"; }
    static EventGUITest* create() { return new EventGUITest; }

    EventGUITest();

private:
    /// A touch closes the dialog, and shows the next one.
    void showNextWhenTouched(PanelMugshotDialog* dialog);
    void openSampleMission(int level, MissionViewMode mode);
};
