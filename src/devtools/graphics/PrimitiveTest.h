#pragma once

#include "devtools/navigator/BaseTest.h"

/// Lines, shapes and points, which developers can draw over the game.
class PrimitiveTest : public BaseTest {
public:
    static const char* getName() { return "Graphics.Primitive"; }
    static PrimitiveTest* create() { return new PrimitiveTest; }

    void draw() override;
};
