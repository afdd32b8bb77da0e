#pragma once

#include "platform/engine/action/CompositeAction.h"

namespace engine {

/// One action after the other. What a step leaves over goes to the next action, and what takes no time runs
/// in the same frame. When an action removes the node, those behind it that take no time still run:
///
///     node->runAction(Sequence::create({FadeOut::create(0.3f), RemoveSelf::create(), Call::create(...)}));
class Sequence : public ActionOf<Sequence, CompositeAction> {
public:
    static Sequence* create(const Parts& actions);
    IntervalAction* reverse() const override;
    void startWithTarget(Node* target) override;
    bool isDone() const override { return m_current == m_parts.size(); }

protected:
    void advance(float seconds) override;

private:
    size_t m_current = 0;
};

}  // namespace engine
