#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class BatchRendererTest : public BaseTest {
public:
    static const char* getName() { return "Graphics.BatchRenderer"; }
    static BatchRendererTest* create() {
        notBuilt("BatchRendererTest");
        return nullptr;
    }
};
