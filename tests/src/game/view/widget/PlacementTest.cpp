/*
 * Checks that nodes are laid out in rows from the top of their parent, and that a node can be put
 * before or behind its siblings.
 */
#include "game/view/widget/Placement.h"

#include <gmock/gmock.h>

#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Node.h"

using engine::Node;
using engine::Point;

namespace {

Node* box(float width, float height) {
    Node* node = Node::create();
    node->setContentSize({width, height});
    return node;
}

}  // namespace

TEST(Placement, FillsRowsFromTheTop) {
    engine::TestDriver::start(480, 800, engine::Window::Kind::NoGl);
    Node* parent = Node::create();
    Node *first = box(100, 20), *second = box(100, 30), *third = box(100, 40);
    second->setAnchor({0.5f, 0.5f});

    constexpr int kStartX = 5, kStartY = 7, kMaxWidth = 250, kGap = 10;
    // The first two boxes end at 5 + 100 + 10 + 100 = 215. The third would reach 325, past 250, so
    // it starts a new row. The null entry is skipped and leaves no gap.
    const int height = Placement::addNodesToParent(parent, {first, nullptr, second, third}, kStartX, kStartY,
                                                   kMaxWidth, kGap);
    EXPECT_EQ(height, 7 + 30 + 10 + 40 + 10);
    EXPECT_EQ(parent->children().count(), 3);
    EXPECT_EQ(first->position(), Point(5, 70)) << "its top is 7 below the parent's";
    // The row is 30 high, so its bottom is at 97 - 7 - 30 = 60; the anchor in the middle adds half
    // the box, 50 and 15.
    EXPECT_EQ(second->position(), Point(115 + 50, 60 + 15));
    EXPECT_EQ(third->position(), Point(5, 10));
}

TEST(Placement, RaisesAndLowersAmongSiblings) {
    engine::TestDriver::start(480, 800, engine::Window::Kind::NoGl);
    Node* parent = Node::create();
    Node *low = box(1, 1), *high = box(1, 1), *moved = box(1, 1);
    parent->addChild(low, 3);
    parent->addChild(high, 9);
    parent->addChild(moved, 5);

    Placement::setMaxZOrder(moved);
    EXPECT_EQ(moved->zOrder(), 10);
    Placement::setMinZOrder(moved);
    // One below the lowest sibling, 3 - 1, as the 10 before was one above the highest, 9 + 1.
    EXPECT_EQ(moved->zOrder(), 2);
    low->setZOrder(0);
    Placement::setMinZOrder(moved);
    EXPECT_EQ(moved->zOrder(), 0) << "never behind the parent";
    // A node without a parent has no siblings to pass, and the call must cope with that.
    Placement::setMaxZOrder(Node::create());
}
