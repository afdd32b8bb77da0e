#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class SettingViewTest : public BaseTest {
public:
    static const char* getName() { return "SettingViewTest"; }
    static SettingViewTest* create() {
        notBuilt("SettingViewTest");
        return nullptr;
    }
};
