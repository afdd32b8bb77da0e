#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class TransformTest : public BaseTest {
public:
    static const char* getName() { return "Graphics.Transform"; }
    static TransformTest* create() {
        notBuilt("TransformTest");
        return nullptr;
    }
};
