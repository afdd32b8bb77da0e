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

    /// Adds the nodes in rows, the first row on top. A row goes from `startX` to `maxWidth`, and `gap` is the
    /// space between nodes. Returns the height of all rows, with the free space `startY` above them.
    static int addNodesToParent(engine::Node* parent, const std::vector<engine::Node*>& nodes, int startX,
                                int startY, int maxWidth, int gap);

    // Put a node in front of its siblings, or behind them, but never behind its parent. Children of a scene
    // use a SceneLayer instead.
    static void setMaxZOrder(engine::Node* node);
    static void setMinZOrder(engine::Node* node);
};
