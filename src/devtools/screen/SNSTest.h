#pragma once

#include "devtools/screen/ScreenTest.h"

/// Friends, and letters with goods.
class SNSTest : public ScreenTest {
public:
    static const char* getName() { return "gui.SNS"; }
    static SNSTest* create() { return new SNSTest; }

    SNSTest();
};
