#pragma once

#include "platform/engine/base/TargetCall.h"

namespace engine {

class Node;

/// A function to call later, with a node and data. The function and its caller agree on the type of the data.
class NodeCall : public TargetCall<Node*, void*> {
public:
    using TargetCall::TargetCall;

    void operator()(Node* node, void* data = nullptr) const { TargetCall::operator()(node, data); }
};

}  // namespace engine
