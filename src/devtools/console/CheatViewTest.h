#pragma once

#include "devtools/navigator/BaseTest.h"

/// The cheat console outside the world.
class CheatViewTest : public BaseTest {
public:
    static const char* getName() { return "CheatView"; }
    static CheatViewTest* create() { return new CheatViewTest; }

private:
    CheatViewTest();
    void testCheatView();
};
