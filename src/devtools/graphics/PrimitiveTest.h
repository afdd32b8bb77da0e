#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class PrimitiveTest : public BaseTest {
public:
    static const char* getName() { return "Graphics.Primitive"; }
    static PrimitiveTest* create() {
        notBuilt("PrimitiveTest");
        return nullptr;
    }
};
