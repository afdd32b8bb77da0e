#pragma once

#include "devtools/screen/ScreenTest.h"

/// The maps of an area.
class WorldMapTest : public ScreenTest {
public:
    static const char* getName() { return "WorldMap"; }
    static WorldMapTest* create() { return new WorldMapTest; }

    WorldMapTest();
};
