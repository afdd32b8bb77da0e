#pragma once

#include "devtools/screen/ScreenTest.h"

/// The windows of the pets, with a player who has some.
class PetViewTest : public ScreenTest {
public:
    static const char* getName() { return "GUI.Pet View"; }
    static PetViewTest* create() { return new PetViewTest; }

    PetViewTest();
};
