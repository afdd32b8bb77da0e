/*
 * Declares a scene named "engine.Camera" that adds no content of its own to BaseTest.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

/// An empty scene.
class EngineCameraTest : public BaseTest {
public:
    static const char* getName() { return "engine.Camera"; }
    static EngineCameraTest* create() { return new EngineCameraTest; }
};
