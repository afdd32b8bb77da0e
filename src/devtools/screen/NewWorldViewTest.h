#pragma once

#include "devtools/screen/ScreenTest.h"

/// The views that lie over the map in the world.
class NewWorldViewTest : public ScreenTest {
public:
    static const char* getName() { return "NewWorldView"; }
    static NewWorldViewTest* create() { return new NewWorldViewTest; }

    NewWorldViewTest();
};
