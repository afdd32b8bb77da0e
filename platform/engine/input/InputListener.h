#pragma once

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Weak.h"

namespace engine {

class Node;

/// The base of all listeners of a node. The node keeps its listeners as long as it lives. The drawing order
/// of the nodes decides whose listeners are asked first. A listener may be registered before its node comes
/// on stage.
class InputListener : public Object {
public:
    Node* node() const { return m_node; }
    void setEnabled(bool enabled) { m_enabled = enabled; }
    bool isEnabled() const { return m_enabled; }

private:
    friend class Dispatcher;

    Weak<Node> m_node;
    bool m_enabled = true;
};

}  // namespace engine
