#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class ChatViewTest : public BaseTest {
public:
    static const char* getName() { return "ChatViewTest"; }
    static ChatViewTest* create() {
        notBuilt("ChatViewTest");
        return nullptr;
    }
};
