/*
 * Tests touches against nodes, by bounding box for a single node and by a recursive search for
 * buttons in nested layers.
 */
#include "game/view/widget/Touches.h"

#include "platform/engine/control/Button.h"
#include "platform/engine/input/Touch.h"
#include "platform/engine/tree/Layer.h"

using engine::Node;
using engine::Touch;

bool Touches::isTouchInside(Touch* touch, Node* node) {
    if (!touch || !node) return false;
    // A bounding box is in the coordinates of the parent, so the touch is converted to those
    // first. A node without a parent is compared with the location as it is.
    const engine::Point place =
        node->parent() ? node->parent()->toNodeSpace(touch->location()) : touch->location();
    return node->boundingBox().contains(place);
}

bool Touches::isTouchedButton(Node* node, Touch* touch) {
    // The cast ends the recursion at each child that isn't a layer, and also covers a null node.
    if (!touch || !dynamic_cast<engine::Layer*>(node)) return false;
    for (Node* child : node->children()) {
        const auto* button = dynamic_cast<engine::Button*>(child);
        const bool isHit = button && button->isEnabled() && button->isWithinReach(touch->location());
        if (isHit || isTouchedButton(child, touch)) return true;
    }
    return false;
}
