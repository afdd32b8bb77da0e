#pragma once

#include "devtools/navigator/BaseTest.h"

/// Music and an effect, to be heard.
class AudioTest : public BaseTest {
public:
    static const char* getName() { return "Audio"; }
    static AudioTest* create() { return new AudioTest; }

    AudioTest();
};
