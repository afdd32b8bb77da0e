#pragma once

#include <functional>

#include "platform/engine/base/Weak.h"

namespace engine {

class Node;
class Object;

/// A call to make later with a node and whatever data the two sides agreed on. The target isn't kept: once it
/// is gone the call does nothing. A call without a target always runs.
class NodeCall {
public:
    using Function = std::function<void(Node*, void* data)>;

    NodeCall() = default;
    NodeCall(Object* target, Function function)
        : m_target(target), m_hasTarget(target != nullptr), m_function(std::move(function)) {}

    explicit operator bool() const { return m_function && (!m_hasTarget || m_target.get()); }
    void operator()(Node* node, void* data = nullptr) const {
        if (*this) m_function(node, data);
    }

private:
    Weak<Object> m_target;
    bool m_hasTarget = false;
    Function m_function;
};

}  // namespace engine
