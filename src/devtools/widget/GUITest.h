#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class GUITest : public BaseTest {
public:
    static const char* getName() { return "GUI.LoadPanel"; }
    static GUITest* create() {
        notBuilt("GUITest");
        return nullptr;
    }
};
