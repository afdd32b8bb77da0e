#pragma once

#include <memory>
#include <vector>

#include "platform/engine/base/Ref.h"

namespace engine {

class Node;

/// The children of a node as they stood at one moment. Walking over it is safe whatever happens to the tree
/// meanwhile: it keeps its nodes, and the node copies its own list before changing it.
class NodeList {
public:
    using Nodes = std::vector<Ref<Node>>;

    NodeList() = default;
    explicit NodeList(std::shared_ptr<const Nodes> nodes) : m_nodes(std::move(nodes)) {}

    int count() const { return m_nodes ? static_cast<int>(m_nodes->size()) : 0; }
    bool isEmpty() const { return count() == 0; }
    Node* at(int index) const { return index >= 0 && index < count() ? begin()[index].get() : nullptr; }

    const Ref<Node>* begin() const { return m_nodes ? m_nodes->data() : nullptr; }
    const Ref<Node>* end() const { return begin() + count(); }

private:
    std::shared_ptr<const Nodes> m_nodes;
};

}  // namespace engine
