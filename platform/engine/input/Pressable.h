#pragma once

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Node.h"

namespace engine {

class Touch;

/// A node that a finger can press: a button, slider, edit box or menu item. Only one finger at a time can
/// press it. When several of these nodes lie under the finger, only the front-most one that can answer is
/// pressed.
///
/// A press is dropped when a scroll view around the node starts to drag, when the node itself has moved under
/// the finger, when the node leaves the stage, and when the touch is cancelled.
class Pressable : public Node {
public:
    Pressable();
    ~Pressable() override;

    /// Whether it is pressed and the finger is on it right now. A finger may slide off and return during a
    /// press.
    bool isUnderFinger() const { return m_underFinger; }

    void dropPress();
    /// Drops the press when the node no longer lies where it was pressed. The engine calls this in every
    /// frame.
    void dropPressIfMoved();

    void onExit() override;
    void visit() override;

protected:
    /// Whether a press would do anything. If not, a node behind this one gets the press.
    virtual bool canAnswer() const = 0;

    virtual void pressBegan(Touch* /*touch*/) {}
    virtual void pressMoved(Touch* /*touch*/) {}
    virtual void pressFired() = 0;  ///< The finger was lifted on it.
    virtual void underFingerChanged() {}

    /// Draws the node larger while the finger is on it. The area for touches stays the same. Off at first.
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
