#pragma once

#include "devtools/screen/ScreenTest.h"

/// Tutorials, and the list of the completed ones. This is the player's real list.
class TutorialsTest : public ScreenTest {
public:
    static const char* getName() { return "Tutorials"; }
    static TutorialsTest* create() { return new TutorialsTest; }

    TutorialsTest();

private:
    void openTutorial();
};
