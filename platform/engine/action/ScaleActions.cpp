/*
 * Scales a node from the scale it has at the start, either to a fixed scale or by a factor that
 * becomes one when the action starts.
 */
#include "platform/engine/action/ScaleActions.h"

#include "platform/engine/tree/Node.h"

namespace engine {

ScaleTo* ScaleTo::create(float seconds, float scaleX, float scaleY) {
    ScaleTo* action = make(seconds);
    action->m_scale.to = {scaleX, scaleY};
    return action;
}

void ScaleTo::startWithTarget(Node* target) {
    IntervalAction::startWithTarget(target);
    m_scale.from = {target->scaleX(), target->scaleY()};
}

void ScaleTo::update(float progress) {
    const Point scale = m_scale.at(progress);
    target()->setScale(scale.x, scale.y);
}

ScaleBy* ScaleBy::create(float seconds, float factorX, float factorY) {
    ScaleBy* action = make(seconds);
    action->m_factor = {factorX, factorY};
    return action;
}

void ScaleBy::startWithTarget(Node* target) {
    ScaleTo::startWithTarget(target);
    // Needs the starting scale that the line above has just read: 0.5 with a factor of 2 ends at
    // 1.
    m_scale.to = {m_scale.from.x * m_factor.x, m_scale.from.y * m_factor.y};
}

}  // namespace engine
