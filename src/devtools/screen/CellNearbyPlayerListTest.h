#pragma once

#include "devtools/screen/ScreenTest.h"

/// The others on the map: who they are, what they ask, and what can be asked of them.
class CellNearbyPlayerListTest : public ScreenTest {
public:
    static const char* getName() { return "World.CellNearbyPlayerList"; }
    static CellNearbyPlayerListTest* create() { return new CellNearbyPlayerListTest; }

    CellNearbyPlayerListTest();

private:
    void openIcons();
};
