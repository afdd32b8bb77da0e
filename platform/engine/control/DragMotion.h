#pragma once

#include "platform/engine/base/Geometry.h"

namespace engine {

/// Moves content with a finger. After the finger is lifted, the content keeps its speed, slows down, and
/// returns when it has gone beyond an end. One object lives from the start of a drag until the content lies
/// still.
class DragMotion {
public:
    /// The content comes to rest between these points.
    struct Ends {
        Point low;
        Point high;
    };

    /// In points. A finger that stays within this distance of its start taps; a finger that goes further
    /// drags.
    static constexpr float kTapRadius = 10;

    // While the finger is down. `start` and `follow` return how far the content moves.
    Point start(const Point& way);  ///< Leaves the tap radius. `way` counts from where the finger began.
    Point follow(const Point& way);
    void hold();  ///< A new finger holds the moving content.
    void letGo();

    /// Whether the content moves so fast that a new touch means to stop it, not to tap a thing on it.
    bool isFast() const;

    /// Called once a frame, also while the finger is down. Takes the content's place and returns its new
    /// place. While the finger is down, and in the frame in which it is lifted, the place stays the same.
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
    Point m_way;   // of the finger, in this frame
    Point m_owed;  // how far the content is still behind the finger
};

}  // namespace engine
