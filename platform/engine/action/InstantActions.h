#pragma once

#include "platform/engine/action/IntervalAction.h"
#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Weak.h"

namespace engine {

/// Takes the node out of the tree, with cleanup: its other actions end too.
class RemoveSelf : public ActionOf<RemoveSelf> {
public:
    static RemoveSelf* create() { return make(0); }
    void update(float progress) override;
};

class Show : public ActionOf<Show> {
public:
    static Show* create() { return make(0); }
    IntervalAction* reverse() const override;
    void update(float progress) override;
};

class Hide : public ActionOf<Hide> {
public:
    static Hide* create() { return make(0); }
    IntervalAction* reverse() const override { return Show::create(); }
    void update(float progress) override;
};

/// Shows a given node, not the one that runs the action. The action doesn't keep that node.
class ShowNode : public ActionOf<ShowNode> {
public:
    static ShowNode* create(Node* node);
    void update(float progress) override;

private:
    Weak<Node> m_node;
};

class PlaceAt : public ActionOf<PlaceAt> {
public:
    static PlaceAt* create(const Point& point);
    void update(float progress) override;

private:
    Point m_point;
};

}  // namespace engine
