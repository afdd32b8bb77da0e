#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class PlayerViewTest : public BaseTest {
public:
    static const char* getName() { return "PlayerView"; }
    static PlayerViewTest* create() {
        notBuilt("PlayerViewTest");
        return nullptr;
    }
};
