/*
 * Moves a node in a straight line by adding a small step at each update, with a speed that changes
 * by a constant acceleration. The direction is worked out once, at the start, so a later move of
 * the node by others shifts its path but doesn't turn it.
 */
#include "engine/action/QVMoveTo.h"

#include <algorithm>

#include "platform/engine/tree/Node.h"

using engine::Point;

QVMoveTo* QVMoveTo::create(float duration, const Point& target, float speed, float acceleration) {
    auto* action = new QVMoveTo;
    action->initWithDuration(duration, target, speed, acceleration);
    return engine::autoreleased(action);
}

bool QVMoveTo::initWithDuration(float duration, const Point& target, float speed, float acceleration) {
    m_targetPosition = target;
    m_initialSpeed = m_speed = speed;
    m_acceleration = acceleration;
    return IntervalAction::initWithDuration(duration);
}

void QVMoveTo::startWithTarget(engine::Node* node) {
    IntervalAction::startWithTarget(node);
    const Point way = m_targetPosition - node->position();
    const float length = way.length();
    // A node that is already at the target has no direction, and 1 / 0 would spoil its position,
    // so it goes along x.
    m_direction = length != 0 ? way * (1 / length) : Point{1, 0};
}

void QVMoveTo::step(float seconds) {
    addElapsed(seconds);
    update(seconds);
}

void QVMoveTo::update(float seconds) {
    engine::Node* node = target();
    if (!node) return;
    // The speed changes before the move: from 100 with an acceleration of -50, half a second gives
    // 75 and a step of 37.5.
    m_speed = std::max(1.f, m_speed + seconds * m_acceleration);
    node->setPosition(node->position() + m_direction * (seconds * m_speed));
}

// Takes the initial speed, since m_speed has changed once the action has run.
QVMoveTo* QVMoveTo::clone() const {
    return create(duration(), m_targetPosition, m_initialSpeed, m_acceleration);
}

QVMoveTo* QVMoveTo::reverse() const {
    return create(duration(), -m_targetPosition, -m_initialSpeed, m_acceleration);
}
