/*
 * Keeps the places of one touch; moveTo shifts the present place to the previous one, so delta
 * covers the last step only.
 */
#include "platform/engine/input/Touch.h"

#include "platform/engine/input/TouchListener.h"
#include "platform/engine/tree/Director.h"

namespace engine {

Touch::Touch(int finger, const Point& start)
    : m_finger(finger), m_start(start), m_previous(start), m_location(start) {}

Touch::~Touch() = default;

Point Touch::viewLocation() const {
    // In a window 640 high, y = 600 becomes 40.
    return {m_location.x, Director::instance()->windowSize().height - m_location.y};
}

void Touch::moveTo(const Point& location) {
    m_previous = m_location;
    m_location = location;
}

}  // namespace engine
