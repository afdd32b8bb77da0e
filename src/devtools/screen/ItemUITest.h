#pragma once

#include "devtools/screen/ScreenTest.h"

/// Items as icons and in popups.
class ItemUITest : public ScreenTest {
public:
    static const char* getName() { return "ItemUI"; }
    static ItemUITest* create() { return new ItemUITest; }

    ItemUITest();
};
