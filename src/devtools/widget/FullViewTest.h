#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class FullViewTest : public BaseTest {
public:
    static const char* getName() { return "GUI.Full View"; }
    static FullViewTest* create() {
        notBuilt("FullViewTest");
        return nullptr;
    }
};
