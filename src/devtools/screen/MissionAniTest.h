#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class MissionAniTest : public BaseTest {
public:
    static const char* getName() { return "MissionAniTest"; }
    static MissionAniTest* create() {
        notBuilt("MissionAniTest");
        return nullptr;
    }
};
