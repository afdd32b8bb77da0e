/*
 * Creates the popup's layer for the layout reader and logs the plain properties the reader comes
 * across. The four handlers differ only in the format that suits their value, and none passes the
 * value to the base class.
 */
#include "devtools/widget/PopupTestLayerLoader.h"

#include "devtools/widget/PopupTestLayer.h"
#include "platform/engine/base/Log.h"

using engine::LayoutProperty;
using engine::log;
using engine::Node;

Node* PopupTestLayerLoader::createNode(Node* /*parent*/, engine::LayoutReader* /*reader*/) {
    return PopupTestLayer::create();
}

void PopupTestLayerLoader::onInteger(Node* /*node*/, const LayoutProperty<int>& property, int value) {
    log("%s = %d", property.name, value);
}

void PopupTestLayerLoader::onFloat(Node* /*node*/, const LayoutProperty<float>& property, float value) {
    log("%s = %f", property.name, value);
}

void PopupTestLayerLoader::onString(Node* /*node*/, const LayoutProperty<std::string>& property,
                                    const std::string& value) {
    log("%s = %s", property.name, value.c_str());
}

void PopupTestLayerLoader::onCheck(Node* /*node*/, const LayoutProperty<bool>& property, bool value) {
    // The bool is promoted to int, so this prints 1 or 0.
    log("%s = %d", property.name, value);
}
