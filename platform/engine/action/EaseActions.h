#pragma once

#include "platform/engine/action/IntervalAction.h"
#include "platform/engine/base/Ref.h"

namespace engine {

/// Runs another action at a changing pace, in the same time.
class EaseAction : public IntervalAction {
public:
    EaseAction() = default;
    EaseAction(const EaseAction& other);

    IntervalAction* reverse() const override;  ///< Reverses the other action and the pace.
    void startWithTarget(Node* target) override;
    void update(float progress) override;

protected:
    /// The common part of every `create`; null without an action.
    template <class T>
    static T* around(IntervalAction* action, float rate = 1);

    void stop() override;
    virtual float pace(float progress) const = 0;  ///< The other action's progress at this moment, 0 to 1.

    float m_rate = 1;

private:
    Ref<IntervalAction> m_action;
    bool m_isBackwards = false;
};

/// Progress to the power of `rate`: 2 starts slowly, 0.5 starts fast.
class EaseIn : public ActionOf<EaseIn, EaseAction> {
public:
    static EaseIn* create(IntervalAction* action, float rate) { return around<EaseIn>(action, rate); }

protected:
    float pace(float progress) const override;
};

/// Starts and ends slowly. A higher rate makes both ends slower.
class EaseInOut : public ActionOf<EaseInOut, EaseAction> {
public:
    static EaseInOut* create(IntervalAction* action, float rate) { return around<EaseInOut>(action, rate); }

protected:
    float pace(float progress) const override;
};

/// Starts fast and slows down, along a sine.
class SineOut : public ActionOf<SineOut, EaseAction> {
public:
    static SineOut* create(IntervalAction* action) { return around<SineOut>(action); }

protected:
    float pace(float progress) const override;
};

/// Starts and ends slowly, along a sine.
class SineInOut : public ActionOf<SineInOut, EaseAction> {
public:
    static SineInOut* create(IntervalAction* action) { return around<SineInOut>(action); }

protected:
    float pace(float progress) const override;
};

template <class T>
T* EaseAction::around(IntervalAction* action, float rate) {
    if (!action) return nullptr;
    T* ease = new T;
    EaseAction* base = ease;
    base->initWithDuration(action->duration());
    base->m_action = action;
    base->m_rate = rate;
    return autoreleased(ease);
}

}  // namespace engine
