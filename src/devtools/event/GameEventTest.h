#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class GameEventTest : public BaseTest {
public:
    static const char* getName() { return "event.Game Event"; }
    static GameEventTest* create() {
        notBuilt("GameEventTest");
        return nullptr;
    }
};
