#pragma once

#include "platform/engine/layout/NodeLoader.h"

namespace engine {

/// The base of the loaders of views, which override `createNode` to return the view.
class LayerLoader : public NodeLoader {
public:
    Node* createNode(Node* parent, LayoutReader* reader) override;
};

}  // namespace engine
