#pragma once

#include "platform/engine/action/IntervalAction.h"
#include "platform/engine/base/Geometry.h"

/// Moves a node towards a point. Its speed grows or falls, but never below 1 point a second. The node doesn't
/// stop at the point: it moves on until the duration is over, as the numbers of a battle do while they fade.
class QVMoveTo : public engine::IntervalAction {
public:
    static QVMoveTo* create(float duration, const engine::Point& target, float speed, float acceleration);
    bool initWithDuration(float duration, const engine::Point& target, float speed, float acceleration);

    void startWithTarget(engine::Node* node) override;
    void step(float seconds) override;
    void update(float seconds) override;  ///< Takes seconds, not the progress as other actions do.

    QVMoveTo* clone() const override;
    QVMoveTo* reverse() const override;

private:
    engine::Point m_targetPosition;
    engine::Point m_direction;
    float m_initialSpeed = 0;
    float m_speed = 0;
    float m_acceleration = 0;
};
