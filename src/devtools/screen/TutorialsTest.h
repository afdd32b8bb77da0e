#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class TutorialsTest : public BaseTest {
public:
    static const char* getName() { return "Tutorials"; }
    static TutorialsTest* create() {
        notBuilt("TutorialsTest");
        return nullptr;
    }
};
