#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class ToastTextTest : public BaseTest {
public:
    static const char* getName() { return "GUI.Toast Text"; }
    static ToastTextTest* create() {
        notBuilt("ToastTextTest");
        return nullptr;
    }
};
