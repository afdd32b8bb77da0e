/*
 * Declares the scroll view scene, in which both sub-tests start from the same view made by
 * showScrollView().
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

namespace engine {
class ScrollView;
}

class EngineScrollTest : public BaseTest {
public:
    static const char* getName() { return "engine.Scroll"; }
    static EngineScrollTest* create() { return new EngineScrollTest; }

    EngineScrollTest();

private:
    void testTopDown();
    engine::ScrollView* showScrollView();
};
