#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class RichTextTest : public BaseTest {
public:
    static const char* getName() { return "GUI.RichText"; }
    static RichTextTest* create() {
        notBuilt("RichTextTest");
        return nullptr;
    }
};
