#pragma once

#include "devtools/navigator/TestMenu.h"

/// The developers' way in from the title: the tree of all test scenes, with the resources that they need.
class TestScene : public TestMenu {
public:
    static TestScene* create();
    TestScene();
};
