#pragma once

#include <vector>

#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

namespace engine {

class TouchListener;

/// One touch of a finger, from "began" to "ended" or "cancelled". Places are design points, y up.
class Touch : public Object {
public:
    Touch(int finger, const Point& start);
    ~Touch() override;

    int finger() const { return m_finger; }
    const Point& location() const { return m_location; }
    const Point& startLocation() const { return m_start; }
    Point delta() const { return m_location - m_previous; }
    /// With the origin at the top left and y down, for the camera.
    Point viewLocation() const;

    /// Of all buttons, sliders, edit boxes and menu items under one touch, only the front-most that can
    /// answer is pressed. That one calls `takePress` in its "began"; the others are asked later, and see that
    /// the press is taken.
    bool isPressTaken() const { return m_pressTaken; }
    void takePress() { m_pressTaken = true; }

private:
    friend class Dispatcher;

    void moveTo(const Point& location);

    int m_finger;
    Point m_start;
    Point m_previous;
    Point m_location;
    bool m_pressTaken = false;
    /// The listeners that claimed the touch, front-most first. Null in place of a listener that was removed
    /// or has left the stage since.
    std::vector<Ref<TouchListener>> m_claims;
};

}  // namespace engine
