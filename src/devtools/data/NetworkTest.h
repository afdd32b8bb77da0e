#pragma once

#include "devtools/navigator/BaseTest.h"

/// Connects the game to another server, and asks that server for its regions.
class NetworkTest : public BaseTest {
public:
    static const char* getName() { return "NetworkTest"; }
    static NetworkTest* create() { return new NetworkTest; }

    NetworkTest();
};
