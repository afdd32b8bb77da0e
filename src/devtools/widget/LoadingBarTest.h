#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class LoadingBarTest : public BaseTest {
public:
    static const char* getName() { return "LoadingBar"; }
    static LoadingBarTest* create() {
        notBuilt("LoadingBarTest");
        return nullptr;
    }
};
