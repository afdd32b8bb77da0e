#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class ScriptCustomClassTest : public BaseTest {
public:
    static const char* getName() { return "Script.CustomClass"; }
    static ScriptCustomClassTest* create() {
        notBuilt("ScriptCustomClassTest");
        return nullptr;
    }
};
