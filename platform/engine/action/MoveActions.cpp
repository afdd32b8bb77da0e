/*
 * Moves nodes along lines, hops and curves. MoveTo goes between two fixed places, while
 * MoveByAction adds the offset from a subclass's wayAt to an origin that it corrects on each
 * update. The starting place is read in startWithTarget.
 */
#include "platform/engine/action/MoveActions.h"

#include <cmath>

#include "platform/engine/tree/Node.h"

namespace engine {

MoveTo* MoveTo::create(float seconds, const Point& to) {
    MoveTo* action = make(seconds);
    action->m_way.to = to;
    return action;
}

void MoveTo::startWithTarget(Node* target) {
    IntervalAction::startWithTarget(target);
    m_way.from = target->position();
}

void MoveTo::update(float progress) {
    target()->setPosition(m_way.at(progress));
}

void MoveByAction::startWithTarget(Node* target) {
    IntervalAction::startWithTarget(target);
    m_origin = m_last = target->position();
}

void MoveByAction::update(float progress) {
    Node* node = target();
    // Whatever moved the node since the last update shifts the origin too: left at 10 and found at
    // 13, the origin grows by 3.
    m_origin += node->position() - m_last;
    node->setPosition(m_origin + wayAt(progress));
    m_last = node->position();
}

MoveBy* MoveBy::create(float seconds, const Point& by) {
    MoveBy* action = make(seconds);
    action->m_by = by;
    return action;
}

JumpBy* JumpBy::create(float seconds, const Point& by, float height, int jumps) {
    JumpBy* action = make(seconds);
    action->m_by = by;
    action->m_height = height;
    action->m_jumps = jumps;
    return action;
}

Point JumpBy::wayAt(float progress) const {
    // With 2 jumps, progress 0.25 gives 0.5, the top of the first hop: 4 * 0.5 * 0.5 is 1 times
    // the height.
    const float jump = std::fmod(progress * static_cast<float>(m_jumps), 1.f);
    return m_by * progress + Point{0, m_height * 4 * jump * (1 - jump)};
}

BezierBy* BezierBy::create(float seconds, const BezierConfig& config) {
    BezierBy* action = make(seconds);
    action->m_config = config;
    return action;
}

IntervalAction* BezierBy::reverse() const {
    const Point& end = m_config.end;
    // The way back starts at the old end, so the control points swap and become relative to it.
    return create(duration(), {m_config.control2 - end, m_config.control1 - end, -end});
}

Point BezierBy::wayAt(float progress) const {
    const float left = 1 - progress;
    return m_config.control1 * (3 * left * left * progress) +
           m_config.control2 * (3 * left * progress * progress) +
           m_config.end * (progress * progress * progress);
}

}  // namespace engine
