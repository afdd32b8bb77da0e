#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class CResTest : public BaseTest {
public:
    static const char* getName() { return "CRes"; }
    static CResTest* create() {
        notBuilt("CResTest");
        return nullptr;
    }
};
