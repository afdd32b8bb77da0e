#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class SpeakerTest : public BaseTest {
public:
    static const char* getName() { return "Speaker"; }
    static SpeakerTest* create() {
        notBuilt("SpeakerTest");
        return nullptr;
    }
};
