#pragma once

#include "platform/engine/action/CompositeAction.h"

namespace engine {

/// Runs one action after the other. The next action starts in the same frame and gets the time that is left
/// of it. When an action removes the node, the actions without a duration that follow directly still run:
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
