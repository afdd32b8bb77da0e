/*
 * Declares the loader that the layout reader uses for the popup's root. createNode() decides the
 * class of the node, and the on... handlers then receive its properties by type.
 */
#pragma once

#include "platform/engine/layout/LayerLoader.h"

/// Logs the simple properties in the popup's layout, and doesn't set them.
class PopupTestLayerLoader : public engine::LayerLoader {
public:
    // Returns a new autoreleased loader on each call; there is no shared instance.
    static PopupTestLayerLoader* loader() { return engine::autoreleased(new PopupTestLayerLoader); }

    engine::Node* createNode(engine::Node* parent, engine::LayoutReader* reader) override;
    void onInteger(engine::Node* node, const engine::LayoutProperty<int>& property, int value) override;
    void onFloat(engine::Node* node, const engine::LayoutProperty<float>& property, float value) override;
    void onString(engine::Node* node, const engine::LayoutProperty<std::string>& property,
                  const std::string& value) override;
    void onCheck(engine::Node* node, const engine::LayoutProperty<bool>& property, bool value) override;
};
