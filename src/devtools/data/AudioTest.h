#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class AudioTest : public BaseTest {
public:
    static const char* getName() { return "Audio"; }
    static AudioTest* create() {
        notBuilt("AudioTest");
        return nullptr;
    }
};
