#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class AllSceneTest : public BaseTest {
public:
    static const char* getName() { return "AllScene"; }
    static AllSceneTest* create() {
        notBuilt("AllSceneTest");
        return nullptr;
    }
};
