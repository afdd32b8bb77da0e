#pragma once

#include <vector>

#include "platform/engine/tree/Node.h"

/// Everything of this class that shows below a node, in the order in which it is drawn.
template <class Kind>
std::vector<Kind*> shown(const engine::Node* view) {
    std::vector<Kind*> found;
    for (engine::Node* child : view->children()) {
        if (!child->isVisible()) continue;
        if (auto* kind = dynamic_cast<Kind*>(child)) found.push_back(kind);
        const std::vector<Kind*> below = shown<Kind>(child);
        found.insert(found.end(), below.begin(), below.end());
    }
    return found;
}
