#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class SNSTest : public BaseTest {
public:
    static const char* getName() { return "gui.SNS"; }
    static SNSTest* create() {
        notBuilt("SNSTest");
        return nullptr;
    }
};
