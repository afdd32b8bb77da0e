#pragma once

#include "devtools/navigator/BaseTest.h"

/// Empty: what the camera does with nothing to look at.
class EngineCameraTest : public BaseTest {
public:
    static const char* getName() { return "engine.Camera"; }
    static EngineCameraTest* create() { return new EngineCameraTest; }
};
