/*
 * A test of walking by touch, made of one child layer.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class MovementTest : public BaseTest {
public:
    static const char* getName() { return "World.Movement"; }
    static MovementTest* create() { return new MovementTest; }

    MovementTest();
};
