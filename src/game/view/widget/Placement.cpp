/*
 * Works out anchors, scales, positions and drawing order for nodes, using only their sizes and
 * their siblings. Nothing is remembered between calls, so a later change of size or of siblings
 * needs a new call.
 */
#include "game/view/widget/Placement.h"

#include <algorithm>

#include "platform/engine/tree/Node.h"

using engine::Node;
using engine::Point;
using engine::Size;

void Placement::setNodeAnchor(Node* node, TAVAlign alignment) {
    const int place = static_cast<int>(alignment);
    if (!node || place < 0 || place > static_cast<int>(TAVAlign::TopRight)) return;
    constexpr float kHalf = 0.5f;
    // The order of TAVAlign matters: three columns from left to right, rows from the bottom up.
    // Left is 3, so column 0 and row 1 give the anchor (0, 0.5); TopRight is 8 and gives (1, 1).
    const int column = place % 3, row = place / 3;
    node->setAnchor({kHalf * static_cast<float>(column), kHalf * static_cast<float>(row)});
}

void Placement::suitTheSize(Node* node, const Size& size) {
    if (!node) return;
    const Size own = node->contentSize();
    // Width and height are scaled separately, so the proportions may change. An empty node is left
    // alone, as its size would be the divisor.
    if (own.width > 0 && own.height > 0) node->setScale(size.width / own.width, size.height / own.height);
}

// Works in two passes, because y counts from the bottom and the total height is known only after
// all rows are filled. Three nodes of 40x20 with startX 0, startY 5, maxWidth 100 and gap 10 make
// two rows, with tops at 5 and 35. The height is 35 + 10 + 20 = 65, and the rows' lower edges are
// at 40 and 10. A null parent only measures.
int Placement::addNodesToParent(Node* parent, const std::vector<Node*>& nodes, int startX, int startY,
                                int maxWidth, int gap) {
    struct Place {
        Node* node;
        int x;
        int top;  // from the upper edge down
    };
    std::vector<Place> places;
    int x = startX, rowTop = startY, rowHeight = 0;
    for (Node* node : nodes) {
        if (!node) continue;
        const Size size = node->contentSize();
        if (static_cast<float>(x) + size.width > static_cast<float>(maxWidth)) {
            rowTop += gap + rowHeight;
            x = startX;
            rowHeight = 0;
        }
        places.push_back({node, x, rowTop});
        rowHeight = std::max(rowHeight, static_cast<int>(size.height));
        x += gap + static_cast<int>(size.width);
    }

    const int height = rowTop + gap + rowHeight;
    if (!parent) return height;
    for (const auto& [node, left, top] : places) {
        const Size size = node->contentSize();
        const Point corner{static_cast<float>(left), static_cast<float>(height - top) - size.height};
        // A position refers to the anchor point, so the anchor's share of the size is added to the
        // lower left corner.
        node->setPosition(corner + Point{size.width * node->anchor().x, size.height * node->anchor().y});
        parent->addChild(node);
    }
    return height;
}

void Placement::setMaxZOrder(Node* node) {
    if (!node || !node->parent()) return;
    int highest = 0;
    for (const Node* sibling : node->parent()->children()) highest = std::max(highest, sibling->zOrder());
    node->setZOrder(highest + 1);
}

void Placement::setMinZOrder(Node* node) {
    if (!node || !node->parent()) return;
    int lowest = node->zOrder();
    for (const Node* sibling : node->parent()->children()) lowest = std::min(lowest, sibling->zOrder());
    // Siblings whose lowest order is 3 put the node at 2. The result is never below 0, as a
    // negative order would draw it behind the parent.
    node->setZOrder(std::max(lowest - 1, 0));
}
