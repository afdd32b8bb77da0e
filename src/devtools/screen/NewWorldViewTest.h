#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class NewWorldViewTest : public BaseTest {
public:
    static const char* getName() { return "NewWorldView"; }
    static NewWorldViewTest* create() {
        notBuilt("NewWorldViewTest");
        return nullptr;
    }
};
