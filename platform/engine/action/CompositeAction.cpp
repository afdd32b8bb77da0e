/*
 * Does what all actions made of parts share: copying, reversing, stopping and keeping time.
 * Subclasses decide in advance which part gets the seconds.
 */
#include "platform/engine/action/CompositeAction.h"

#include <algorithm>

namespace engine {

CompositeAction::CompositeAction(const CompositeAction& other) : IntervalAction(other) {
    for (const IntervalAction* part : other.m_parts) m_parts.push_back(part->clone());
}

void CompositeAction::setParts(const Parts& parts) {
    m_parts.assign(parts.begin(), parts.end());
    std::erase(m_parts, nullptr);
}

IntervalAction* CompositeAction::reverse() const {
    auto* reversed = static_cast<CompositeAction*>(clone());
    for (Ref<IntervalAction>& part : reversed->m_parts) {
        part = part->reverse();
        if (!part) return nullptr;
    }
    return reversed;
}

void CompositeAction::startWithTarget(Node* target) {
    IntervalAction::startWithTarget(target);
    ++m_run;
}

void CompositeAction::step(float seconds) {
    addElapsed(seconds);
    advance(seconds);
}

void CompositeAction::update(float progress) {
    // An ease hands over progress, but parts need seconds: with a duration of 2, progress 0.5 and
    // 0.75 seconds elapsed, 0.25 are due. A pace that falls back gives a negative value, which
    // becomes 0.
    const float due = progress * duration() - elapsed();
    step(progress < 1 ? std::max(due, 0.f) : duration());  // at the end, rounding must leave nothing undone
}

void CompositeAction::stop() {
    IntervalAction::stop();
    for (IntervalAction* part : m_parts) part->stop();
}

}  // namespace engine
