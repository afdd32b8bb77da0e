#pragma once

#include <functional>
#include <string>

#include "platform/engine/base/Object.h"

namespace engine {

class LayoutReader;
class Node;

/// One attribute of a layout file, for a loader: its name, and a function that sets its value in a node.
template <class Value>
struct LayoutProperty {
    const char* name;
    std::function<void(Node* node, const Value& value)> set;
};

/// Makes the nodes of one class for a LayoutReader and sets their properties.
///
/// Numbers, texts and yes/no properties are set by the functions below, so that a loader can change or drop
/// them. An override that doesn't call the base class drops the property. Position, size, scale, colours,
/// pictures and choices from a list are always set.
class NodeLoader : public Object {
public:
    /// An autoreleased node. Null leaves out the element and everything inside it.
    virtual Node* createNode(Node* parent, LayoutReader* reader);

    virtual void onInteger(Node* node, const LayoutProperty<int>& property, int value);
    virtual void onFloat(Node* node, const LayoutProperty<float>& property, float value);
    virtual void onString(Node* node, const LayoutProperty<std::string>& property, const std::string& value);
    virtual void onCheck(Node* node, const LayoutProperty<bool>& property, bool value);
};

}  // namespace engine
