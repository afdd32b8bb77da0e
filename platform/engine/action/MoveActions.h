#pragma once

#include "platform/engine/action/FromTo.h"
#include "platform/engine/action/IntervalAction.h"
#include "platform/engine/base/Geometry.h"

namespace engine {

/// Moves to a place in a straight line.
class MoveTo : public ActionOf<MoveTo> {
public:
    static MoveTo* create(float seconds, const Point& to);
    void startWithTarget(Node* target) override;
    void update(float progress) override;

private:
    FromTo<Point> m_way;
};

/// Moves from the place where the node stands. Other moves of the node at the same time are added to this
/// one.
class MoveByAction : public IntervalAction {
public:
    void startWithTarget(Node* target) override;
    void update(float progress) override;

protected:
    virtual Point wayAt(float progress) const = 0;  ///< The node's offset from its start.

private:
    Point m_origin;
    Point m_last;
};

class MoveBy : public ActionOf<MoveBy, MoveByAction> {
public:
    static MoveBy* create(float seconds, const Point& by);
    IntervalAction* reverse() const override { return create(duration(), -m_by); }

protected:
    Point wayAt(float progress) const override { return m_by * progress; }

private:
    Point m_by;
};

/// Hops along the way, each time `height` points high.
class JumpBy : public ActionOf<JumpBy, MoveByAction> {
public:
    static JumpBy* create(float seconds, const Point& by, float height, int jumps);
    IntervalAction* reverse() const override { return create(duration(), -m_by, m_height, m_jumps); }

protected:
    Point wayAt(float progress) const override;

private:
    Point m_by;
    float m_height = 0;
    int m_jumps = 0;
};

/// A cubic curve. Its points are relative to the place where the node stands at the start.
struct BezierConfig {
    Point control1;
    Point control2;
    Point end;
};

class BezierBy : public ActionOf<BezierBy, MoveByAction> {
public:
    static BezierBy* create(float seconds, const BezierConfig& config);
    IntervalAction* reverse() const override;

protected:
    Point wayAt(float progress) const override;

private:
    BezierConfig m_config;
};

}  // namespace engine
