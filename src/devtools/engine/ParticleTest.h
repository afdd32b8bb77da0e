#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class ParticleTest : public BaseTest {
public:
    static const char* getName() { return "engine.ParticleTest"; }
    static ParticleTest* create() {
        notBuilt("ParticleTest");
        return nullptr;
    }
};
