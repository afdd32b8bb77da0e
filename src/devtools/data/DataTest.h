#pragma once

#include "devtools/navigator/BaseTest.h"

/// Logs rows of the static tables.
class DataTest : public BaseTest {
public:
    static const char* getName() { return "Data"; }
    static DataTest* create() { return new DataTest; }

    DataTest();
};
