#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class BigFileTest : public BaseTest {
public:
    static const char* getName() { return "Resource.BigFileTest"; }
    static BigFileTest* create() {
        notBuilt("BigFileTest");
        return nullptr;
    }
};
