#pragma once

#include "platform/engine/action/Action.h"

namespace engine {

/// An action with a duration; 0 for what happens at once. Subclasses say in `update` what the node looks like
/// at a moment of it.
class IntervalAction : public Action {
public:
    IntervalAction() = default;
    IntervalAction(const IntervalAction& other) : Action(other), m_duration(other.m_duration) {}

    bool initWithDuration(float seconds);
    float duration() const { return m_duration; }
    float elapsed() const { return m_elapsed; }
    float spareTime() const;  ///< What the last step had left over after the end.

    void startWithTarget(Node* target) override;
    void step(float seconds) override;
    bool isDone() const override { return m_hasStepped && m_elapsed >= m_duration; }
    void update(float progress) override = 0;  ///< 0 to 1.

    IntervalAction* clone() const override = 0;
    IntervalAction* reverse() const override { return nullptr; }  ///< Null for what only knows its end.

protected:
    void addElapsed(float seconds);

private:
    float m_duration = 0;
    float m_elapsed = 0;
    bool m_hasStepped = false;
};

/// Gives the action class `T` its `clone`, by copying, and what its `create` begins with.
template <class T, class Base = IntervalAction>
class ActionOf : public Base {
public:
    IntervalAction* clone() const override { return autoreleased(new T(static_cast<const T&>(*this))); }

protected:
    static T* make(float seconds) {
        T* action = new T;
        action->initWithDuration(seconds);
        return autoreleased(action);
    }
};

}  // namespace engine
