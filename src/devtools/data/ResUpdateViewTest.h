#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class ResUpdateViewTest : public BaseTest {
public:
    static const char* getName() { return "ResUpdateView"; }
    static ResUpdateViewTest* create() {
        notBuilt("ResUpdateViewTest");
        return nullptr;
    }
};
