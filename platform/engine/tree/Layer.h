#pragma once

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Node.h"

namespace engine {

class Event;
class KeyListener;
class Touch;
class TouchListener;

enum class TouchMode { OneByOne };

/// A node as large as the window until told otherwise, with switches for touches and keys. Its lower left
/// corner stands at its position; it scales and turns about its centre.
///
/// A touch-enabled layer is asked about every touch on the screen. One that answers true to `onTouchBegan`
/// keeps the touch from whatever lies behind, unless told not to swallow.
class Layer : public Node {
public:
    static Layer* create();
    Layer();
    ~Layer() override;

    void setTouchEnabled(bool enabled);
    bool isTouchEnabled() const { return m_touchEnabled; }
    void setTouchSwallows(bool swallows);
    void setTouchMode(TouchMode) {}  ///< Fingers always come one by one.
    void setKeypadEnabled(bool enabled);
    bool isKeypadEnabled() const { return m_keyListener; }

    /// True claims the touch: its moves and its end come here too. The event may be null.
    virtual bool onTouchBegan(Touch* touch, Event* event);
    virtual void onTouchMoved(Touch* touch, Event* event);
    virtual void onTouchEnded(Touch* touch, Event* event);
    virtual void onTouchCancelled(Touch* touch, Event* event);
    virtual void onKeyReleased(int code, Event* event);

protected:
    /// The listener behind `setTouchEnabled`, registered now instead of at the first enabling, for views
    /// whose place among the listeners of their node matters.
    TouchListener* touchListener();

private:
    Ref<TouchListener> m_touchListener;
    Ref<KeyListener> m_keyListener;
    bool m_touchEnabled = false;
    bool m_touchSwallows = true;
};

}  // namespace engine
