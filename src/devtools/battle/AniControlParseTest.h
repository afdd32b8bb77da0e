#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class AniControlParseTest : public BaseTest {
public:
    static const char* getName() { return "Battle.AniControl Parse"; }
    static AniControlParseTest* create() {
        notBuilt("AniControlParseTest");
        return nullptr;
    }
};
