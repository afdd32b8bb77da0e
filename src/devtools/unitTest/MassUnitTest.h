#pragma once

#include "devtools/navigator/BaseTest.h"

/// Runs one self-check and lists what the shared logger then holds.
class MassUnitTest : public BaseTest {
public:
    static const char* getName() { return "UnitTest"; }
    static MassUnitTest* create() { return new MassUnitTest; }

    MassUnitTest();
};
