#pragma once

#include "devtools/navigator/BaseTest.h"

/// Points the game at another server, and asks that one for its regions.
class NetworkTest : public BaseTest {
public:
    static const char* getName() { return "NetworkTest"; }
    static NetworkTest* create() { return new NetworkTest; }

    NetworkTest();
};
