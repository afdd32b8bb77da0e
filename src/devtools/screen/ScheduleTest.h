#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class ScheduleTest : public BaseTest {
public:
    static const char* getName() { return "Schedule"; }
    static ScheduleTest* create() {
        notBuilt("ScheduleTest");
        return nullptr;
    }
};
