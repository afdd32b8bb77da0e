#pragma once

#include "devtools/screen/ScreenTest.h"

/// The light in which a pet changes. Resources come from the installed ones from then on.
class PetEvolutionAniTest : public ScreenTest {
public:
    static const char* getName() { return "PetEvolutionAniTest"; }
    static PetEvolutionAniTest* create() { return new PetEvolutionAniTest; }

    PetEvolutionAniTest();
};
