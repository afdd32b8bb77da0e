#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class PlayerItemInfoTest : public BaseTest {
public:
    static const char* getName() { return "PlayerItemInfo"; }
    static PlayerItemInfoTest* create() {
        notBuilt("PlayerItemInfoTest");
        return nullptr;
    }
};
