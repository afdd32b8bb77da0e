#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class ItemSearchTest : public BaseTest {
public:
    static const char* getName() { return "TradeItemSearchTest"; }
    static ItemSearchTest* create() {
        notBuilt("ItemSearchTest");
        return nullptr;
    }
};
