#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class TabTest : public BaseTest {
public:
    static const char* getName() { return "GUI.Tab"; }
    static TabTest* create() {
        notBuilt("TabTest");
        return nullptr;
    }
};
