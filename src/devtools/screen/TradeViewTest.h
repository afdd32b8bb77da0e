#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class TradeViewTest : public BaseTest {
public:
    static const char* getName() { return "TradeViewTest"; }
    static TradeViewTest* create() {
        notBuilt("TradeViewTest");
        return nullptr;
    }
};
