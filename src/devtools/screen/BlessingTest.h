#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class BlessingTest : public BaseTest {
public:
    static const char* getName() { return "Blessing"; }
    static BlessingTest* create() {
        notBuilt("BlessingTest");
        return nullptr;
    }
};
