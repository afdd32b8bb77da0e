#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class DataTest : public BaseTest {
public:
    static const char* getName() { return "Data"; }
    static DataTest* create() {
        notBuilt("DataTest");
        return nullptr;
    }
};
