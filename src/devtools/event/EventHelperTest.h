#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class EventHelperTest : public BaseTest {
public:
    static const char* getName() { return "event.EventHelper"; }
    static EventHelperTest* create() {
        notBuilt("EventHelperTest");
        return nullptr;
    }
};
