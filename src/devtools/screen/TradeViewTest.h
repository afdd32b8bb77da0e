#pragma once

#include "devtools/screen/ScreenTest.h"

/// The trade house, with a good in each state.
class TradeViewTest : public ScreenTest {
public:
    static const char* getName() { return "TradeViewTest"; }
    static TradeViewTest* create() { return new TradeViewTest; }

    TradeViewTest();
};
