#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class MsgConsoleTest : public BaseTest {
public:
    static const char* getName() { return "MsgConsole"; }
    static MsgConsoleTest* create() {
        notBuilt("MsgConsoleTest");
        return nullptr;
    }
};
