#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class ViewBehaviorTest : public BaseTest {
public:
    static const char* getName() { return "GUI.View Behaviour"; }
    static ViewBehaviorTest* create() {
        notBuilt("ViewBehaviorTest");
        return nullptr;
    }
};
