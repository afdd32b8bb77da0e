/*
 * Queues input as closures and runs them in deliver, in the order of arrival. A touch that begins
 * is offered to the listeners on stage; those that accept it are stored in the touch as claims,
 * and its moves and its end go to them alone. Handlers may remove listeners, nodes and touches
 * while they run, so the loops hold references or work on copies. Keys and text go to the focused
 * input if there is one, and without it keys go to the listeners.
 */
#include "platform/engine/input/Dispatcher.h"

#include <type_traits>
#include <utility>

#include "platform/engine/input/KeyListener.h"
#include "platform/engine/input/Pressable.h"
#include "platform/engine/input/TextInput.h"
#include "platform/engine/input/Touch.h"
#include "platform/engine/input/TouchListener.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

namespace engine {

namespace {

// Claims are checked with this alone, without visibility, so a node that is hidden during a touch
// still gets the moves and the end.
bool isListening(const InputListener* listener) {
    const Node* node = listener->node();
    return node && listener->isEnabled() && node->isOnStage();
}

bool mayBeAsked(const InputListener* listener) {
    return isListening(listener) && listener->node()->isVisibleInTree();
}

/// Listener, node and function live until the call is over, even when the call removes them.
template <class Result, class Argument>
Result call(Ref<InputListener> listener, std::function<Result(Argument)> function,
            std::type_identity_t<Argument> argument) {
    const Ref<Node> node = listener->node();
    // An unset function gives Result(), so a listener without onBegan answers false and claims
    // nothing.
    return function ? function(argument) : Result();
}

// A node counts as within itself. The walk ends at the ancestor, or at null above the root, which
// turns into false.
bool isWithin(const Node* node, const Node* ancestor) {
    while (node && node != ancestor) node = node->parent();
    return node;
}

}  // namespace

Dispatcher* Dispatcher::instance() {
    static auto* dispatcher = new Dispatcher;
    return dispatcher;
}

// ---- Listeners

void Dispatcher::add(InputListener* listener, Node* node) {
    if (!listener || !node) return;
    // The old node may hold the last reference, which remove gives up before the new node takes
    // the listener.
    const Ref<InputListener> kept = listener;
    remove(listener);
    listener->m_node = node;
    node->m_listeners.push_back(kept);
}

void Dispatcher::remove(InputListener* listener) {
    if (!listener || !listener->m_node) return;
    forgetClaims([listener](const TouchListener* claim) { return claim == listener; });
    Node* node = std::exchange(listener->m_node, nullptr);
    // This may delete the listener, so nothing uses it afterwards.
    std::erase(node->m_listeners, listener);
}

void Dispatcher::nodeLeftStage(Node* node) {
    forgetClaims([node](const TouchListener* claim) { return claim->node() == node; });
}

template <class Condition>
void Dispatcher::forgetClaims(Condition isForgotten) {
    for (Touch* touch : m_touches) {
        for (Ref<TouchListener>& claim : touch->m_claims) {
            // Set to null and not erased, because moveTouch or finish may be walking through this
            // list further up the call stack.
            if (claim && isForgotten(claim.get())) claim = nullptr;
        }
    }
}

template <class Listener>
std::vector<Ref<Listener>> Dispatcher::listenersOnStage() {
    std::vector<Ref<Listener>> found;
    // A transition has no children, so nobody is asked while it runs.
    if (Scene* scene = Director::instance()->runningScene()) collect(scene, found);
    return found;
}

/// Walks through the tree in the reverse of the drawing order.
template <class Listener>
void Dispatcher::collect(Node* node, std::vector<Ref<Listener>>& found) {
    if (!node->isVisible()) return;
    const NodeList children = node->children();
    // Children are taken from the back, which relies on their being sorted by z order. Those at 0
    // or above come before the node's own listeners, the negative ones after them. Children at -1,
    // 0 and 2 give the order 2, 0, the node itself, -1.
    const Ref<Node>* child = children.end();
    while (child != children.begin() && child[-1]->zOrder() >= 0) collect(*--child, found);
    for (InputListener* listener : node->m_listeners) {
        auto* wanted = dynamic_cast<Listener*>(listener);
        if (wanted && wanted->isEnabled()) found.push_back(wanted);
    }
    while (child != children.begin()) collect(*--child, found);
}

// ---- The queue

void Dispatcher::queueTouchBegan(int finger, const Point& at) {
    // The closure copies the finger and the place, so the caller's point may go after this call.
    m_queue.push_back([=, this] { beginTouch(finger, at); });
}

void Dispatcher::queueTouchMoved(int finger, const Point& at) {
    m_queue.push_back([=, this] { moveTouch(finger, at); });
}

void Dispatcher::queueTouchEnded(int finger, const Point& at) {
    m_queue.push_back([=, this] { endTouch(finger, at); });
}

void Dispatcher::queueTouchCancelled(int finger) {
    // The touch is looked up when the event runs, since its "began" may still be waiting in the
    // queue.
    m_queue.push_back([=, this] { finish(activeTouch(finger), &TouchListener::onCancelled); });
}

void Dispatcher::queueKey(int code) {
    m_queue.push_back([=, this] { releaseKey(code); });
}

void Dispatcher::queueText(const std::string& text) {
    m_queue.push_back([=, this] {
        // The focus is checked at delivery: text queued behind an Enter is lost, unless another
        // input has taken the focus by then.
        if (m_focused) m_focused->typed(text);
    });
}

void Dispatcher::queueBackspace() {
    m_queue.push_back([this] {
        if (m_focused) m_focused->erased();
    });
}

void Dispatcher::queueEnter() {
    m_queue.push_back([this] { focus(nullptr); });
}

void Dispatcher::deliver() {
    // Needed even without events: a node that moves away under a resting finger loses its press
    // here.
    forEachPressed([](Pressable* pressed) { pressed->dropPressIfMoved(); });
    // The queue is emptied first, so an event queued by a handler waits for the next call and
    // can't disturb this loop.
    for (const auto& event : std::exchange(m_queue, {})) event();
}

// ---- Touches

void Dispatcher::beginTouch(int finger, const Point& at) {
    // Typing ends before any listener hears of the touch, so a listener can give the focus to an
    // input in its own handler.
    if (m_focused && !m_focused->isWithin(at)) focus(nullptr);
    finish(activeTouch(finger), &TouchListener::onCancelled);  // its end was never reported

    const Ref<Touch> touch = adopt(new Touch(finger, at));
    // Stored before the listeners are asked, so that cancelAllTouches and forgetClaims reach this
    // touch during their calls.
    m_touches.push_back(touch);
    for (TouchListener* listener : listenersOnStage<TouchListener>()) {
        // Checked anew for each listener, because one asked earlier may have disabled, hidden or
        // removed it since the list was made.
        if (!mayBeAsked(listener) || !call(listener, listener->onBegan, touch)) continue;
        // The listener's node may have left the stage during the call. The answer counts all the same.
        if (isListening(listener)) touch->m_claims.push_back(listener);
        if (listener->swallows()) break;
    }
    // A listener may have sent the application to the background, which cancels all touches.
    if (activeTouch(finger) != touch) finish(touch, &TouchListener::onCancelled);
}

void Dispatcher::moveTouch(int finger, const Point& at) {
    const Ref<Touch> touch = activeTouch(finger);
    // After cancelAllTouches a finger may still be reported as moving; such moves are ignored.
    if (!touch) return;
    touch->moveTo(at);
    for (TouchListener* claim : touch->m_claims) {
        if (claim && isListening(claim)) call(claim, claim->onMoved, touch);
    }
}

void Dispatcher::endTouch(int finger, const Point& at) {
    Touch* touch = activeTouch(finger);
    // The last place reaches the listeners with onEnded only; there is no onMoved for it.
    if (touch) touch->moveTo(at);
    finish(touch, &TouchListener::onEnded);
}

// Each finish removes the touch it gets, so the loop ends. Taking the front anew each time allows
// handlers to end touches themselves.
void Dispatcher::cancelAllTouches() {
    while (!m_touches.empty()) finish(m_touches.front(), &TouchListener::onCancelled);
}

void Dispatcher::finish(Ref<Touch> touch, TouchEvent lastEvent) {
    if (!touch) return;
    for (Ref<TouchListener>& claim : touch->m_claims) {
        // The claim is cleared before the call, so no listener hears two ends. If listeners A and
        // B hold claims and A's handler cancels all touches, B gets onCancelled from the inner
        // call, and this loop then finds null in B's place.
        const Ref<TouchListener> listener = std::exchange(claim, nullptr);
        if (listener && isListening(listener)) call(listener, listener->*lastEvent, touch);
    }
    std::erase(m_touches, touch);
}

Touch* Dispatcher::activeTouch(int finger) const {
    for (Touch* touch : m_touches) {
        if (touch->finger() == finger) return touch;
    }
    return nullptr;
}

void Dispatcher::cancelPressesWithin(Node* scrollView) {
    // The touch and its claims stay, so the nodes still get its moves and its end, but these no
    // longer fire a press.
    forEachPressed([scrollView](Pressable* pressed) {
        if (isWithin(pressed, scrollView)) pressed->dropPress();
    });
}

void Dispatcher::forEachPressed(const std::function<void(Pressable*)>& function) {
    // Walks through a copy, since the function may run code that ends touches.
    for (const Ref<Touch>& touch : std::vector(m_touches)) {
        for (const Ref<TouchListener>& claim : touch->m_claims) {
            // A claim outlives a dropped press, so a node may come here without one; dropping it
            // again changes nothing.
            const Ref<Pressable> pressed = claim ? dynamic_cast<Pressable*>(claim->node()) : nullptr;
            if (pressed) function(pressed);
        }
    }
}

// ---- Keys and typing

void Dispatcher::releaseKey(int code) {
    // While an input has the focus no key reaches the listeners: the back key ends the typing, and
    // other keys do nothing.
    if (m_focused) {
        if (code == kBackKey) focus(nullptr);
        return;
    }
    for (KeyListener* listener : listenersOnStage<KeyListener>()) {
        if (mayBeAsked(listener)) call(listener, listener->onReleased, code);
    }
}

void Dispatcher::focus(TextInput* input) {
    if (input == m_focused) return;
    // The focus changes before the old input is told, so inputEnded sees the new state and may
    // itself call focus.
    TextInput* last = std::exchange(m_focused, input);
    if (last) last->inputEnded();
}

}  // namespace engine
