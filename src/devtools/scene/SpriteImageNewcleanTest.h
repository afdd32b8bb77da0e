#pragma once

#include "devtools/navigator/BaseTest.h"

/// An empty scene for experiments with sprite images. The menu doesn't offer it.
class SpriteImageNewcleanTest : public BaseTest {
public:
    static const char* getName() { return "SpriteImageNewclean"; }
    static SpriteImageNewcleanTest* create() { return new SpriteImageNewcleanTest; }

    SpriteImageNewcleanTest() { createDisplayLayer(); }
};
