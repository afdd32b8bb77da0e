#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class PetEvolutionAniTest : public BaseTest {
public:
    static const char* getName() { return "PetEvolutionAniTest"; }
    static PetEvolutionAniTest* create() {
        notBuilt("PetEvolutionAniTest");
        return nullptr;
    }
};
