#pragma once

#include "platform/engine/action/Action.h"

namespace engine {

/// An action with a duration. Subclasses say in `update` what the node looks like at a moment of it.
class IntervalAction : public Action {
public:
    bool initWithDuration(float seconds);
    float duration() const { return m_duration; }
    float elapsed() const { return m_elapsed; }

    void startWithTarget(Node* target) override;
    /// The first step counts no time, so that a slow loading frame doesn't swallow an opening animation.
    void step(float seconds) override;
    bool isDone() const override { return m_elapsed >= m_duration; }
    void update(float progress) override = 0;  ///< 0 to 1.

private:
    float m_duration = 0;
    float m_elapsed = 0;
    bool m_firstStep = true;
};

}  // namespace engine
