#pragma once

#include "devtools/screen/ScreenTest.h"

/// The details of an item that isn't in a bag.
class PlayerItemInfoTest : public ScreenTest {
public:
    static const char* getName() { return "PlayerItemInfo"; }
    static PlayerItemInfoTest* create() { return new PlayerItemInfoTest; }

    PlayerItemInfoTest();
};
