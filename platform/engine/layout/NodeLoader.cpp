#include "platform/engine/layout/NodeLoader.h"

#include "platform/engine/tree/Node.h"

namespace engine {

Node* NodeLoader::createNode(Node*, LayoutReader*) {
    return Node::create();
}

void NodeLoader::onInteger(Node* node, const LayoutProperty<int>& property, int value) {
    property.set(node, value);
}

void NodeLoader::onFloat(Node* node, const LayoutProperty<float>& property, float value) {
    property.set(node, value);
}

void NodeLoader::onString(Node* node, const LayoutProperty<std::string>& property, const std::string& value) {
    property.set(node, value);
}

void NodeLoader::onCheck(Node* node, const LayoutProperty<bool>& property, bool value) {
    property.set(node, value);
}

}  // namespace engine
