#pragma once

#include <functional>

#include "platform/engine/input/InputListener.h"

namespace engine {

class Touch;

/// Is asked about every touch on the screen, front-most first. When `onBegan` returns true, the listener
/// claims the touch: it gets the moves and the end of this touch, too. When a swallowing listener claims a
/// touch, no further listener is asked. Any function may be unset.
class TouchListener : public InputListener {
public:
    static TouchListener* create(bool swallow);

    std::function<bool(Touch*)> onBegan;
    std::function<void(Touch*)> onMoved;
    std::function<void(Touch*)> onEnded;
    std::function<void(Touch*)> onCancelled;

    void setSwallows(bool swallows) { m_swallows = swallows; }
    bool swallows() const { return m_swallows; }

private:
    bool m_swallows = false;
};

}  // namespace engine
