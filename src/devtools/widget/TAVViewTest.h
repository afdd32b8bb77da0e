#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class TAVViewTest : public BaseTest {
public:
    static const char* getName() { return "TAVView"; }
    static TAVViewTest* create() {
        notBuilt("TAVViewTest");
        return nullptr;
    }
};
