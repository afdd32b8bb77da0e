#pragma once

#include <vector>

#include "game/view/widget/TAVAlign.h"
#include "platform/engine/base/Geometry.h"

namespace engine {
class Node;
}

/// Puts nodes in their places. Null nodes are left out.
class Placement {
public:
    static void setNodeAnchor(engine::Node* node, TAVAlign alignment);
    static void suitTheSize(engine::Node* node, const engine::Size& size);  ///< Scales it to fill the size.

    /// Adds the nodes in rows, the first on top: from `startX` as far as `maxWidth`, `gap` apart. Returns the
    /// height that they take, with `startY` left free above them.
    static int addNodesToParent(engine::Node* parent, const std::vector<engine::Node*>& nodes, int startX,
                                int startY, int maxWidth, int gap);

    // Before or behind all siblings, never behind the parent. What lies in a scene itself has a SceneLayer.
    static void setMaxZOrder(engine::Node* node);
    static void setMinZOrder(engine::Node* node);
};
