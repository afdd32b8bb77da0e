#pragma once

#include "devtools/navigator/BaseTest.h"

/// The root of the tree of test scenes. Making one registers them all.
class TestMenu : public BaseTest {
public:
    TestMenu();
    ~TestMenu() override;

private:
    static void setupTests();
};
