#pragma once

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Weak.h"

namespace engine {

class Node;

/// What a node's listeners have in common. The node keeps them and gives them their place in the order; they
/// may be registered before it comes on stage, and live as long as it does.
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
