#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class DemoPopupTest : public BaseTest {
public:
    static const char* getName() { return "DemoPopup"; }
    static DemoPopupTest* create() {
        notBuilt("DemoPopupTest");
        return nullptr;
    }
};
