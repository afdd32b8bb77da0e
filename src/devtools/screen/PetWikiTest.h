#pragma once

#include "devtools/screen/ScreenTest.h"

/// The encyclopaedia of pets. The pets that it makes known stay known.
class PetWikiTest : public ScreenTest {
public:
    static const char* getName() { return "PetWiki"; }
    static PetWikiTest* create() { return new PetWikiTest; }

    PetWikiTest();

private:
    void openSlots();
    void openPage();
};
