#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class MissionViewTest : public BaseTest {
public:
    static const char* getName() { return "MissionView"; }
    static MissionViewTest* create() {
        notBuilt("MissionViewTest");
        return nullptr;
    }
};
