#pragma once

#include <functional>
#include <string>
#include <vector>

namespace engine {

class Node;
struct LayoutElement;

/// One row of the table of attributes.
struct LayoutAttribute {
    std::string name;
    std::function<bool(const Node* node)> fits;  ///< Whether such a node has this attribute.
    /// Notes what the text asks for in the element; false when it isn't a value for this attribute.
    std::function<bool(const std::string& text, LayoutElement& element)> read;
};

/// In the order in which they are set. Where two rows have the same name, the first that fits counts.
const std::vector<LayoutAttribute>& layoutAttributes();

}  // namespace engine
