#pragma once

#include "platform/engine/action/FromTo.h"
#include "platform/engine/action/IntervalAction.h"

namespace engine {

/// Turns clockwise, any number of times.
class RotateBy : public ActionOf<RotateBy> {
public:
    static RotateBy* create(float seconds, float degrees);
    IntervalAction* reverse() const override { return create(duration(), -m_by); }
    void startWithTarget(Node* target) override;
    void update(float progress) override;

private:
    float m_by = 0;
    FromTo<float> m_angle;
};

/// Turns a card about its upright axis: at 0 and 180 degrees it shows its full width, at 90 and 270 its edge.
/// It is never mirrored.
class FlipCard : public ActionOf<FlipCard> {
public:
    static FlipCard* create(float seconds, float fromAngle, float byAngle);
    IntervalAction* reverse() const override;
    void update(float progress) override;

private:
    FromTo<float> m_angle;
};

}  // namespace engine
