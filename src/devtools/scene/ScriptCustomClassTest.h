#pragma once

#include "devtools/navigator/BaseTest.h"

/// Stands for the classes that scripts may use, ScriptPlayer and ScriptMonster. It shows nothing.
class ScriptCustomClassTest : public BaseTest {
public:
    static const char* getName() { return "Script.CustomClass"; }
    static ScriptCustomClassTest* create() { return new ScriptCustomClassTest; }
};
