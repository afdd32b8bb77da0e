#pragma once

#include "platform/engine/base/TargetCall.h"

namespace engine {

class Node;

/// A call to make later with a node and whatever data the two sides agreed on.
class NodeCall : public TargetCall<Node*, void*> {
public:
    using TargetCall::TargetCall;

    void operator()(Node* node, void* data = nullptr) const { TargetCall::operator()(node, data); }
};

}  // namespace engine
