/*
 * Keeps the name of the self-check scene, but create() only reports it and returns null.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class MassUnitTest : public BaseTest {
public:
    static const char* getName() { return "UnitTest"; }
    static MassUnitTest* create() {
        notBuilt("MassUnitTest");
        return nullptr;
    }
};
