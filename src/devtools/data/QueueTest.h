#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class QueueTest : public BaseTest {
public:
    static const char* getName() { return "Container"; }
    static QueueTest* create() {
        notBuilt("QueueTest");
        return nullptr;
    }
};
