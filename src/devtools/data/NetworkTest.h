#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class NetworkTest : public BaseTest {
public:
    static const char* getName() { return "NetworkTest"; }
    static NetworkTest* create() {
        notBuilt("NetworkTest");
        return nullptr;
    }
};
