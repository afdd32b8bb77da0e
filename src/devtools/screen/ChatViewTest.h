#pragma once

#include "devtools/screen/ScreenTest.h"

/// The chat, part by part.
class ChatViewTest : public ScreenTest {
public:
    static const char* getName() { return "ChatViewTest"; }
    static ChatViewTest* create() { return new ChatViewTest; }

    ChatViewTest();
};
