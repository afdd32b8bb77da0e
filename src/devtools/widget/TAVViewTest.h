/*
 * Declares the test listed as "TAVView", which also logs the tag of each chosen subtest.
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

class TAVViewTest : public BaseTest {
public:
    static const char* getName() { return "TAVView"; }
    static TAVViewTest* create() { return new TAVViewTest; }

    TAVViewTest();
    void subTestSelected(const std::string& tag) override;
};
