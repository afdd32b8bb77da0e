#pragma once

#include <vector>

#include "platform/engine/tree/Layer.h"

/// Buttons for entries of the tree of test scenes, the first one lowest.
class QVTestMenuLayer : public engine::Layer {
public:
    explicit QVTestMenuLayer(const engine::Node* parent);  ///< For all children of this node.
    explicit QVTestMenuLayer(const std::vector<engine::Node*>& nodes);

private:
    void onMenuItemPressed(engine::Object* sender);
};
