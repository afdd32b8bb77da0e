#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class ConfirmViewTest : public BaseTest {
public:
    static const char* getName() { return "ConfirmView"; }
    static ConfirmViewTest* create() {
        notBuilt("ConfirmViewTest");
        return nullptr;
    }
};
