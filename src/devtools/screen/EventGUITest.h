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
    void showNextWhenTouched(PanelMugshotDialog* dialog);  ///< A touch has closed it by then.
    void openSampleMission(int level, MissionViewMode mode);
};
