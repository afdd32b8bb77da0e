#pragma once

#include <functional>

#include "platform/engine/input/InputListener.h"

namespace engine {

class Touch;

/// Is asked about every touch on the screen, front-most first. True from `onBegan` claims the touch: its
/// moves and its end come here too. A claim by a swallowing listener ends the asking. Any function may be
/// unset.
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
