/*
 * Declares the test listed as "GUI.LoadPanel", which does its work in the constructor.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class GUITest : public BaseTest {
public:
    static const char* getName() { return "GUI.LoadPanel"; }
    static GUITest* create() { return new GUITest; }

    GUITest();
};
