#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class PetWikiTest : public BaseTest {
public:
    static const char* getName() { return "PetWiki"; }
    static PetWikiTest* create() {
        notBuilt("PetWikiTest");
        return nullptr;
    }
};
