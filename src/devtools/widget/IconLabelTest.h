#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class IconLabelTest : public BaseTest {
public:
    static const char* getName() { return "GUI.IconLabel"; }
    static IconLabelTest* create() {
        notBuilt("IconLabelTest");
        return nullptr;
    }
};
