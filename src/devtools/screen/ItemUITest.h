#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class ItemUITest : public BaseTest {
public:
    static const char* getName() { return "ItemUI"; }
    static ItemUITest* create() {
        notBuilt("ItemUITest");
        return nullptr;
    }
};
