#pragma once

#include "devtools/screen/ScreenTest.h"

/// The light effect when a pet evolves. From now on, resources come from the installed files.
class PetEvolutionAniTest : public ScreenTest {
public:
    static const char* getName() { return "PetEvolutionAniTest"; }
    static PetEvolutionAniTest* create() { return new PetEvolutionAniTest; }

    PetEvolutionAniTest();
};
