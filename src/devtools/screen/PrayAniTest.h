#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class PrayAniTest : public BaseTest {
public:
    static const char* getName() { return "PrayAniTest"; }
    static PrayAniTest* create() {
        notBuilt("PrayAniTest");
        return nullptr;
    }
};
