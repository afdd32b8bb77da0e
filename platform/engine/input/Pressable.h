#pragma once

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Node.h"

namespace engine {

class Touch;

/// What a finger can press: buttons, sliders, edit boxes, menu items. One finger at a time presses it, and of
/// all pressable things under that finger only the front-most that can answer.
///
/// A press is dropped when a scroll view around the thing starts to drag, when the thing itself has moved
/// under the finger, when it leaves the stage, and when the touch is cancelled.
class Pressable : public Node {
public:
    Pressable();
    ~Pressable() override;

    /// It is pressed, and the finger is on it right now: it has slid in and out as it liked.
    bool isUnderFinger() const { return m_underFinger; }

    void dropPress();
    /// The engine looks after every frame and every move whether the thing still lies where it was pressed.
    void dropPressIfMoved();

    void onExit() override;
    void visit() override;

protected:
    /// Whether a press would do anything. If not, it is left to what lies behind.
    virtual bool canAnswer() const = 0;

    virtual void pressBegan(Touch* /*touch*/) {}
    virtual void pressMoved(Touch* /*touch*/) {}
    virtual void pressFired() = 0;  ///< The finger was lifted on it.
    virtual void underFingerChanged() {}

    /// Draws it larger while it is under the finger; the place for touches stays. Off at first.
    void setZoomOnTouch(bool zooms) { m_zoomsOnTouch = zooms; }

private:
    bool touchBegan(Touch* touch);
    void touchMoved(Touch* touch);
    void touchEnded(Touch* touch);
    void setUnderFinger(bool underFinger);
    Point centre() const;

    Ref<Touch> m_touch;
    Point m_centreAtStart;
    bool m_underFinger = false;
    bool m_zoomsOnTouch = false;
};

}  // namespace engine
