#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class PetViewTest : public BaseTest {
public:
    static const char* getName() { return "GUI.Pet View"; }
    static PetViewTest* create() {
        notBuilt("PetViewTest");
        return nullptr;
    }
};
