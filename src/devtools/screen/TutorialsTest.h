#pragma once

#include "devtools/screen/ScreenTest.h"

/// Tutorials, and the list of those that are done. It is the player's own list.
class TutorialsTest : public ScreenTest {
public:
    static const char* getName() { return "Tutorials"; }
    static TutorialsTest* create() { return new TutorialsTest; }

    TutorialsTest();

private:
    void openTutorial();
};
