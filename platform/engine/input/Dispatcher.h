#pragma once

#include <string>
#include <vector>

#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/base/Weak.h"

namespace engine {

class InputListener;
class Node;
class Touch;
class TouchListener;

/// Receives typed text while it is in focus: the edit box in use.
class TextInput {
public:
    virtual ~TextInput() = default;
    virtual void typed(const std::string& text) = 0;
    virtual void erased() = 0;   ///< Backspace.
    virtual void entered() = 0;  ///< Enter; Escape ends the input the same way.
    virtual bool isWithin(const Point& world) const = 0;
    virtual void endInput() = 0;  ///< A touch elsewhere, or the window lost its focus.
};

/// Brings touches, keys and typed text to the nodes on stage, front-most first: the reverse of the drawing
/// order, and the listeners of one node in the order of their registration.
class Dispatcher {
public:
    static Dispatcher* instance();

    /// The node may not yet be on stage, and keeps the listener until it goes or `remove` is called.
    void add(InputListener* listener, Node* node);
    void remove(InputListener* listener);

    // What the window and the test driver report; delivered in this order by the next frame.
    void queueTouchBegan(int finger, const Point& at);
    void queueTouchMoved(int finger, const Point& at);
    void queueTouchEnded(int finger, const Point& at);
    void queueTouchCancelled(int finger);
    void queueKey(int code);
    void queueText(const std::string& text);
    void queueBackspace();
    void queueEnter();

    void deliver();           ///< Once a frame, by the director.
    void cancelAllTouches();  ///< Before a scene change, and when the application goes to the background.

    /// A scroll view has started to drag with this touch: presses of the controls inside it are cancelled.
    void cancelPressesWithin(Node* scrollView, Touch* touch);
    /// A node has left the stage: it hears no more of the touches it claimed.
    void nodeLeftStage(Node* node);

    void focus(TextInput* input);  ///< Typed text goes there; null ends the typing.
    TextInput* focused() const { return m_focused; }

private:
    Dispatcher() = default;

    TextInput* m_focused = nullptr;
};

}  // namespace engine
