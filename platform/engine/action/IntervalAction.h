#pragma once

#include "platform/engine/action/Action.h"

namespace engine {

/// An action with a duration, which is 0 for an action that happens at once. A subclass sets in `update` how
/// the node looks at one moment.
class IntervalAction : public Action {
public:
    IntervalAction() = default;
    IntervalAction(const IntervalAction& other) : Action(other), m_duration(other.m_duration) {}

    bool initWithDuration(float seconds);
    float duration() const { return m_duration; }
    float elapsed() const { return m_elapsed; }
    float spareTime() const;  ///< Seconds of the last step that came after the end.

    void startWithTarget(Node* target) override;
    void step(float seconds) override;
    bool isDone() const override { return m_hasStepped && m_elapsed >= m_duration; }
    void update(float progress) override = 0;  ///< 0 to 1.

    IntervalAction* clone() const override = 0;
    /// Null: an action that only knows its end can't go back.
    IntervalAction* reverse() const override { return nullptr; }

protected:
    void addElapsed(float seconds);

private:
    float m_duration = 0;
    float m_elapsed = 0;
    bool m_hasStepped = false;
};

/// The base of an action class `T`: `clone` copies the action, and `make` is the first line of its `create`.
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
