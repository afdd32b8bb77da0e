#pragma once

#include <functional>
#include <string>
#include <vector>

#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/base/Weak.h"

namespace engine {

class InputListener;
class Node;
class Pressable;
class TextInput;
class Touch;
class TouchListener;

/// Brings touches, keys and typed text to the nodes on stage, front-most first: the reverse of the drawing
/// order, and the listeners of one node in the order of their registration. Hidden nodes aren't asked, and
/// while a transition runs nobody is.
class Dispatcher {
public:
    static Dispatcher* instance();

    /// The node may not yet be on stage, and keeps the listener until it goes or `remove` is called.
    void add(InputListener* listener, Node* node);
    void remove(InputListener* listener);

    // What the window and the test driver report, in design points; delivered in this order by the next
    // frame. Keys count when they are released. What is pressed while somebody types comes as text, Backspace
    // or Enter instead, and its release isn't reported.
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

    /// A scroll view starts to drag: whatever is pressed inside it is so no longer.
    void cancelPressesWithin(Node* scrollView);
    /// A node has left the stage: it hears no more of the touches it claimed.
    void nodeLeftStage(Node* node);

    /// Typed text goes there; null ends the typing. Whoever had the focus is told that it is gone.
    void focus(TextInput* input);
    TextInput* focused() const { return m_focused; }

private:
    using TouchEvent = std::function<void(Touch*)> TouchListener::*;

    Dispatcher() = default;

    void beginTouch(int finger, const Point& at);
    void moveTouch(int finger, const Point& at);
    void endTouch(int finger, const Point& at);
    void finish(Ref<Touch> touch, TouchEvent lastEvent);
    void releaseKey(int code);

    Touch* activeTouch(int finger) const;
    void forEachPressed(const std::function<void(Pressable*)>& function);

    template <class Listener>
    std::vector<Ref<Listener>> listenersOnStage();  ///< Front-most first.
    template <class Listener>
    void collect(Node* node, std::vector<Ref<Listener>>& found);
    template <class Condition>
    void forgetClaims(Condition isForgotten);

    std::vector<std::function<void()>> m_queue;
    std::vector<Ref<Touch>> m_touches;
    Weak<TextInput> m_focused;
};

}  // namespace engine
