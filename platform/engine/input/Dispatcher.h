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

/// Brings touches, keys and typed text to the nodes on stage. The front-most node is asked first, so nodes
/// are asked in the reverse of the drawing order. The listeners of one node are asked in the order of their
/// registration. Hidden nodes aren't asked, and during a transition no node is asked.
class Dispatcher {
public:
    static Dispatcher* instance();

    /// The node keeps the listener until the node is deleted or `remove` is called. It needn't be on stage
    /// yet.
    void add(InputListener* listener, Node* node);
    void remove(InputListener* listener);

    // The window and the test driver report input here, in design points. The next frame delivers it in the
    // same order. A key is reported when it is released. While somebody types, keys are reported as text,
    // Backspace or Enter instead, and their release isn't reported.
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

    /// Called when a scroll view starts to drag: ends every press inside it.
    void cancelPressesWithin(Node* scrollView);
    /// Called when a node has left the stage: it hears no more of the touches that it claimed.
    void nodeLeftStage(Node* node);

    /// From now on `input` gets the typed text; null ends the typing. The input that had the focus before is
    /// told that it has lost it.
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
