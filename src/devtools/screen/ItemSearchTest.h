#pragma once

#include "devtools/screen/ScreenTest.h"

/// The search of the trade house.
class ItemSearchTest : public ScreenTest {
public:
    static const char* getName() { return "TradeItemSearchTest"; }
    static ItemSearchTest* create() { return new ItemSearchTest; }

    ItemSearchTest();
};
