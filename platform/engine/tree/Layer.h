#pragma once

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Node.h"

namespace engine {

class KeyListener;
class Touch;
class TouchListener;

/// A node that can listen to touches and keys. At first it is as large as the window. Its lower left corner
/// stands at its position; it scales and turns about its centre.
///
/// A touch-enabled layer is asked about every touch on the screen. When its `onTouchBegan` returns true,
/// nodes behind it don't get the touch, unless `setTouchSwallows(false)` was called.
class Layer : public Node {
public:
    static Layer* create();
    Layer();
    ~Layer() override;

    void setTouchEnabled(bool enabled);
    bool isTouchEnabled() const { return m_touchEnabled; }
    void setTouchSwallows(bool swallows);
    void setKeypadEnabled(bool enabled);
    bool isKeypadEnabled() const { return m_keyListener; }

    /// Returning true claims the touch: the layer then gets the moves and the end of this touch, too.
    virtual bool onTouchBegan(Touch* touch);
    virtual void onTouchMoved(Touch* touch);
    virtual void onTouchEnded(Touch* touch);
    virtual void onTouchCancelled(Touch* touch);
    virtual void onKeyReleased(int code);

protected:
    /// The listener that `setTouchEnabled` switches. It is registered by the first call of either function.
    /// Call this one earlier when the listener must be asked before others of the same node.
    TouchListener* touchListener();

private:
    Ref<TouchListener> m_touchListener;
    Ref<KeyListener> m_keyListener;
    bool m_touchEnabled = false;
    bool m_touchSwallows = true;
};

}  // namespace engine
