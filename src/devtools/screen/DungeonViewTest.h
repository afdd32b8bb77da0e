#pragma once

#include "devtools/screen/ScreenTest.h"

/// The windows of the dungeons: levels, cards and lists.
class DungeonViewTest : public ScreenTest {
public:
    static const char* getName() { return "DungeonView"; }
    static DungeonViewTest* create() { return new DungeonViewTest; }

    DungeonViewTest();

private:
    void openLevels();
    void openCards();
    void openEntrance();
};
