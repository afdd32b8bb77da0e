#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class CellNearbyPlayerListTest : public BaseTest {
public:
    static const char* getName() { return "World.CellNearbyPlayerList"; }
    static CellNearbyPlayerListTest* create() {
        notBuilt("CellNearbyPlayerListTest");
        return nullptr;
    }
};
