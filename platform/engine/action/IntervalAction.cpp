#include "platform/engine/action/IntervalAction.h"

#include <algorithm>

namespace engine {

bool IntervalAction::initWithDuration(float seconds) {
    m_duration = std::max(seconds, 0.f);
    return true;
}

void IntervalAction::startWithTarget(Node* target) {
    Action::startWithTarget(target);
    m_elapsed = 0;
    m_firstStep = true;
}

void IntervalAction::step(float seconds) {
    if (m_firstStep) {
        m_firstStep = false;
    } else {
        m_elapsed += seconds;
    }
    update(m_elapsed < m_duration ? m_elapsed / m_duration : 1.f);
}

}  // namespace engine
