#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class EngineCameraTest : public BaseTest {
public:
    static const char* getName() { return "engine.Camera"; }
    static EngineCameraTest* create() {
        notBuilt("EngineCameraTest");
        return nullptr;
    }
};
