/*
 * Declares two scale actions that share one update: ScaleBy inherits it from ScaleTo and only
 * works out another end scale at the start.
 */
#pragma once

#include "platform/engine/action/FromTo.h"
#include "platform/engine/action/IntervalAction.h"
#include "platform/engine/base/Geometry.h"

namespace engine {

class ScaleTo : public ActionOf<ScaleTo> {
public:
    static ScaleTo* create(float seconds, float scale) { return create(seconds, scale, scale); }
    static ScaleTo* create(float seconds, float scaleX, float scaleY);
    void startWithTarget(Node* target) override;
    void update(float progress) override;

protected:
    // Protected because ScaleBy fills in the end once the starting scale is known.
    FromTo<Point> m_scale;
};

/// Multiplies the scale that the node has at the start.
class ScaleBy : public ActionOf<ScaleBy, ScaleTo> {
public:
    static ScaleBy* create(float seconds, float factor) { return create(seconds, factor, factor); }
    static ScaleBy* create(float seconds, float factorX, float factorY);
    // The inverse factors undo the change: 0.5 times 2 is 1, and 1 times 0.5 is 0.5 again.
    IntervalAction* reverse() const override { return create(duration(), 1 / m_factor.x, 1 / m_factor.y); }
    void startWithTarget(Node* target) override;

private:
    Point m_factor;
};

}  // namespace engine
