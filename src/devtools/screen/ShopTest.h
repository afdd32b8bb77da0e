#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class ShopTest : public BaseTest {
public:
    static const char* getName() { return "Shop"; }
    static ShopTest* create() {
        notBuilt("ShopTest");
        return nullptr;
    }
};
