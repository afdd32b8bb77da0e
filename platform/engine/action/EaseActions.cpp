/*
 * Bends the progress of one inner action. The inner action is started and stopped together with
 * the ease, but gets its progress through update alone.
 */
#include "platform/engine/action/EaseActions.h"

#include <cmath>
#include <numbers>

namespace engine {

constexpr float kPi = std::numbers::pi_v<float>;

EaseAction::EaseAction(const EaseAction& other)
    : IntervalAction(other),
      m_rate(other.m_rate),
      m_action(other.m_action->clone()),
      m_isBackwards(other.m_isBackwards) {}

IntervalAction* EaseAction::reverse() const {
    IntervalAction* wayBack = m_action->reverse();
    if (!wayBack) return nullptr;
    auto* reversed = static_cast<EaseAction*>(clone());
    reversed->m_action = wayBack;
    reversed->m_isBackwards = !m_isBackwards;
    return reversed;
}

void EaseAction::startWithTarget(Node* target) {
    IntervalAction::startWithTarget(target);
    m_action->startWithTarget(target);
}

void EaseAction::stop() {
    IntervalAction::stop();
    m_action->stop();
}

void EaseAction::update(float progress) {
    // The way back mirrors the curve: EaseIn with rate 2 at 0.25 gives 1 - 0.75 * 0.75 = 0.4375,
    // where forwards it gives 0.0625.
    m_action->update(m_isBackwards ? 1 - pace(1 - progress) : pace(progress));
}

float EaseIn::pace(float progress) const {
    return std::pow(progress, m_rate);
}

float EaseInOut::pace(float progress) const {
    // Two mirrored halves that meet at 0.5: with rate 2, 0.25 gives 0.125 and 0.75 gives 0.875.
    return progress < 0.5f ? std::pow(progress * 2, m_rate) / 2 : 1 - std::pow(2 - progress * 2, m_rate) / 2;
}

float SineOut::pace(float progress) const {
    return std::sin(progress * kPi / 2);
}

float SineInOut::pace(float progress) const {
    return (1 - std::cos(progress * kPi)) / 2;
}

}  // namespace engine
