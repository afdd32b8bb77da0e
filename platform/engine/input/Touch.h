#pragma once

#include <vector>

#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

namespace engine {

class TouchListener;

/// One finger, one object from began to ended or cancelled. Places are design points, y up.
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
    /// answer is pressed. It takes the press while it answers "began"; those asked after it then stay still.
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
    /// Who hears of it further, front-most first. A null is left by those who have heard enough.
    std::vector<Ref<TouchListener>> m_claims;
};

}  // namespace engine
