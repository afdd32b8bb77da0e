#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class RanklistTest : public BaseTest {
public:
    static const char* getName() { return "Ranklist"; }
    static RanklistTest* create() {
        notBuilt("RanklistTest");
        return nullptr;
    }
};
