#pragma once

#include "devtools/navigator/BaseTest.h"
#include "platform/engine/tree/Layer.h"

/// An empty scene for experiments with map files. The menu doesn't offer it.
class MapReadTest : public BaseTest {
public:
    static const char* getName() { return "Map-Read"; }
    static MapReadTest* create() { return new MapReadTest; }

    MapReadTest() {
        engine::Layer* layer = engine::Layer::create();
        layer->setTouchEnabled(true);
        addChild(layer);
    }
};
