#pragma once

#include "devtools/screen/ScreenTest.h"

/// All about an item that lies in no bag.
class PlayerItemInfoTest : public ScreenTest {
public:
    static const char* getName() { return "PlayerItemInfo"; }
    static PlayerItemInfoTest* create() { return new PlayerItemInfoTest; }

    PlayerItemInfoTest();
};
