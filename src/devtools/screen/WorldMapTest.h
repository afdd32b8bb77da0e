#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class WorldMapTest : public BaseTest {
public:
    static const char* getName() { return "WorldMap"; }
    static WorldMapTest* create() {
        notBuilt("WorldMapTest");
        return nullptr;
    }
};
