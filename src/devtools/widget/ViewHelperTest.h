#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class ViewHelperTest : public BaseTest {
public:
    static const char* getName() { return "GUI.ViewHelper"; }
    static ViewHelperTest* create() {
        notBuilt("ViewHelperTest");
        return nullptr;
    }
};
