#pragma once

#include "devtools/screen/ScreenTest.h"

/// The other players on the map: their list, their requests, and the menu with requests to them.
class CellNearbyPlayerListTest : public ScreenTest {
public:
    static const char* getName() { return "World.CellNearbyPlayerList"; }
    static CellNearbyPlayerListTest* create() { return new CellNearbyPlayerListTest; }

    CellNearbyPlayerListTest();

private:
    void openIcons();
};
