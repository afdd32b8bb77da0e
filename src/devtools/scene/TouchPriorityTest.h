#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class TouchPriorityTest : public BaseTest {
public:
    static const char* getName() { return "GUI.Touch Priority"; }
    static TouchPriorityTest* create() {
        notBuilt("TouchPriorityTest");
        return nullptr;
    }
};
