#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class EventGUITest : public BaseTest {
public:
    static const char* getName() { return "event.EventGUI"; }
    static EventGUITest* create() {
        notBuilt("EventGUITest");
        return nullptr;
    }
};
