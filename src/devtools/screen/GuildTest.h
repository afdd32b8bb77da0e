#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class GuildTest : public BaseTest {
public:
    static const char* getName() { return "Guild"; }
    static GuildTest* create() {
        notBuilt("GuildTest");
        return nullptr;
    }
};
