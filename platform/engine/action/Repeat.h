#pragma once

#include "platform/engine/action/CompositeAction.h"

namespace engine {

/// Runs an action again and again. An action without a duration runs once a frame.
class Repeat : public ActionOf<Repeat, CompositeAction> {
public:
    static Repeat* create(IntervalAction* action, int times);
    void startWithTarget(Node* target) override;
    bool isDone() const override { return m_left <= 0; }

protected:
    void setUp(IntervalAction* action, int times);
    void advance(float seconds) override;

private:
    int m_times = 0;
    int m_left = 0;
};

/// Repeats an action until somebody stops it.
class RepeatForever : public ActionOf<RepeatForever, Repeat> {
public:
    static RepeatForever* create(IntervalAction* action);
};

}  // namespace engine
