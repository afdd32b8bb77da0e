/*
 * Declares the loader that makes the layout's root a TableViewTestLayer; its list is built later,
 * by setupLayout().
 */
#pragma once

#include "devtools/widget/TableViewTestLayer.h"
#include "platform/engine/layout/LayerLoader.h"

class TableViewTestLoader : public engine::LayerLoader {
public:
    static TableViewTestLoader* loader() { return engine::autoreleased(new TableViewTestLoader); }

    engine::Node* createNode(engine::Node* /*parent*/, engine::LayoutReader* /*reader*/) override {
        return TableViewTestLayer::create();
    }
};
