/*
 * Turns the seconds that each step receives into a progress from 0 to 1 for the subclass's update.
 */
#include "platform/engine/action/IntervalAction.h"

#include <algorithm>

namespace engine {

bool IntervalAction::initWithDuration(float seconds) {
    m_duration = std::max(seconds, 0.f);
    return true;
}

float IntervalAction::spareTime() const {
    return std::max(m_elapsed - m_duration, 0.f);
}

void IntervalAction::startWithTarget(Node* target) {
    Action::startWithTarget(target);
    m_elapsed = 0;
    m_hasStepped = false;
}

void IntervalAction::addElapsed(float seconds) {
    m_elapsed += seconds;
    m_hasStepped = true;
}

void IntervalAction::step(float seconds) {
    addElapsed(seconds);
    // With a duration of 0 the comparison fails, so progress is 1 and nothing is divided by 0.
    update(m_elapsed < m_duration ? m_elapsed / m_duration : 1.f);
}

}  // namespace engine
