/*
 * Turns a node by its rotation, or imitates the turn of a card by narrowing its width.
 */
#include "platform/engine/action/TurnActions.h"

#include <cmath>
#include <numbers>

#include "platform/engine/tree/Node.h"

namespace engine {

RotateBy* RotateBy::create(float seconds, float degrees) {
    RotateBy* action = make(seconds);
    action->m_by = degrees;
    return action;
}

void RotateBy::startWithTarget(Node* target) {
    IntervalAction::startWithTarget(target);
    m_angle = {target->rotation(), target->rotation() + m_by};
}

void RotateBy::update(float progress) {
    target()->setRotation(m_angle.at(progress));
}

FlipCard* FlipCard::create(float seconds, float fromAngle, float byAngle) {
    FlipCard* action = make(seconds);
    action->m_angle = {fromAngle, fromAngle + byAngle};
    return action;
}

IntervalAction* FlipCard::reverse() const {
    // From 0 by 90 becomes from 90 by -90.
    return create(duration(), m_angle.to, m_angle.from - m_angle.to);
}

void FlipCard::update(float progress) {
    const float radians = m_angle.at(progress) * std::numbers::pi_v<float> / 180;
    Node* node = target();
    // scaleY stands for the full width, since scaleX is itself what shrinks. At 60 degrees half of
    // it is left; at 180 the cosine is -1, and abs keeps the card from being mirrored.
    node->setScaleX(node->scaleY() * std::abs(std::cos(radians)));
}

}  // namespace engine
