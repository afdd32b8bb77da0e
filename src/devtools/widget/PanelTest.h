#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class PanelTest : public BaseTest {
public:
    static const char* getName() { return "Panel"; }
    static PanelTest* create() {
        notBuilt("PanelTest");
        return nullptr;
    }
};
