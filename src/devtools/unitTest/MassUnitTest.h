#pragma once

#include "devtools/navigator/BaseTest.h"

/// Runs one self-check, and shows the lines of the shared logger.
class MassUnitTest : public BaseTest {
public:
    static const char* getName() { return "UnitTest"; }
    static MassUnitTest* create() { return new MassUnitTest; }

    MassUnitTest();
};
