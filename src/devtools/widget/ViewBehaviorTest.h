/*
 * Declares the scene whose constructor adds the world layer; create returns it from plain new.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class ViewBehaviorTest : public BaseTest {
public:
    static const char* getName() { return "GUI.View Behaviour"; }
    static ViewBehaviorTest* create() { return new ViewBehaviorTest; }

    ViewBehaviorTest();
};
