#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class PopupTest : public BaseTest {
public:
    static const char* getName() { return "GUI.Popup"; }
    static PopupTest* create() {
        notBuilt("PopupTest");
        return nullptr;
    }
};
