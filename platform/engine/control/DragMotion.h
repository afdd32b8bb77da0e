#pragma once

#include "platform/engine/base/Geometry.h"

namespace engine {

/// How content moves under a finger, and after it: on with the finger's speed, slower and slower, and back
/// from beyond an end. It lives from the start of a drag until the content lies still.
class DragMotion {
public:
    /// Between these points content comes to rest.
    struct Ends {
        Point low;
        Point high;
    };

    /// A finger that stays within so many points taps; one that leaves them drags.
    static constexpr float kTapRadius = 10;

    // Under the finger. Both answer how far the content goes with it.
    Point start(const Point& way);  ///< The finger has left the tap radius; `way` is all it went so far.
    Point follow(const Point& way);
    void hold();  ///< A new finger has caught the content.
    void letGo();

    /// Whether somebody who touches the content now wants to catch it, not to tap what is on it.
    bool isFast() const;

    /// Once a frame, also while the finger holds: answers where the content at `place` lies then. The frame
    /// of the release moves nothing yet.
    Point step(const Point& place, float seconds, const Ends& ends, bool bounces);
    bool isOver() const { return m_phase == Phase::Free && m_x.isStill && m_y.isStill; }

private:
    enum class Phase { Held, Released, Free };

    struct Axis {
        float speed = 0;  // points a second
        bool isStill = false;

        float moveOn(float place, float seconds, float low, float high, bool bounces);
        float comeBack(float place, float seconds, float end);
    };

    void measure(float seconds);

    Phase m_phase = Phase::Held;
    Axis m_x;
    Axis m_y;
    Point m_way;   // the finger's, in this frame
    Point m_owed;  // of the first points, what the content has yet to catch up with
};

}  // namespace engine
