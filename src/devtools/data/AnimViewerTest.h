#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class AnimViewerTest : public BaseTest {
public:
    static const char* getName() { return "AnimViewer"; }
    static AnimViewerTest* create() {
        notBuilt("AnimViewerTest");
        return nullptr;
    }
};
