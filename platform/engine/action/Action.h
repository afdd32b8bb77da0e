#pragma once

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Weak.h"

namespace engine {

class Node;

/// Something that happens to a node over time; Node::runAction starts it.
class Action : public Object {
public:
    Action() = default;
    Action(const Action& other) : Object(other) {}  ///< The copy doesn't run.

    virtual void startWithTarget(Node* target);
    /// Each frame until `isDone`. The first step takes 0 seconds, so that a slow loading frame doesn't
    /// swallow an opening animation.
    virtual void step(float seconds) = 0;
    virtual bool isDone() const = 0;
    virtual Action* clone() const = 0;  ///< A new action with the same values, autoreleased.
    /// The action that leads back, autoreleased; null when there is none.
    virtual Action* reverse() const = 0;

    /// Null before the start, after the end, and once the node is gone.
    Node* target() const { return m_target; }

protected:
    friend class ActionRunner;
    friend class CompositeAction;
    friend class EaseAction;
    virtual void stop();

private:
    Weak<Node> m_target;
};

}  // namespace engine
