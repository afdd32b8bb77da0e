/*
 * Turns the touch of one finger into a press of the node. The press lasts while m_touch holds the
 * touch; moves update whether the finger is on the node, and lifting it there fires. Dropping a
 * press only clears m_touch: the touch goes on, but its later calls no longer match and fire
 * nothing.
 */
#include "platform/engine/input/Pressable.h"

#include "platform/engine/draw/Renderer.h"
#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/input/Touch.h"
#include "platform/engine/input/TouchListener.h"

namespace engine {

namespace {
constexpr float kMovedAway = 10;  // points
constexpr float kZoom = 1.1f;
}  // namespace

Pressable::Pressable() {
    // It doesn't swallow, so listeners behind it hear the touch too; takePress is what keeps other
    // nodes from being pressed.
    TouchListener* listener = TouchListener::create(false);
    listener->onBegan = [this](Touch* touch) { return touchBegan(touch); };
    listener->onMoved = [this](Touch* touch) { touchMoved(touch); };
    listener->onEnded = [this](Touch* touch) { touchEnded(touch); };
    listener->onCancelled = [this](Touch* touch) {
        if (touch == m_touch) dropPress();
    };
    Dispatcher::instance()->add(listener, this);
}

Pressable::~Pressable() = default;

void Pressable::dropPress() {
    m_touch = nullptr;
    setUnderFinger(false);
}

void Pressable::dropPressIfMoved() {
    // A shift by (6, 8) is 10 long and keeps the press; (8, 8) is about 11.3 and drops it.
    if (m_touch && (centre() - m_centreAtStart).length() > kMovedAway) dropPress();
}

void Pressable::onExit() {
    dropPress();
    Node::onExit();
}

void Pressable::visit() {
    if (!m_underFinger || !m_zoomsOnTouch) {
        Node::visit();
        return;
    }
    const Point centre = boundingBox().centre();
    Renderer* renderer = Renderer::instance();
    // The offset keeps the centre in place: for x = 100 it is -10, and 100 * 1.1 - 10 is 100
    // again.
    renderer->pushTransform({kZoom, 0, 0, kZoom, centre.x * (1 - kZoom), centre.y * (1 - kZoom)});
    Node::visit();
    renderer->popTransform();
}

// ---- The touch

bool Pressable::touchBegan(Touch* touch) {
    if (touch->isPressTaken() || !canAnswer() || !isWithinReach(touch->location())) return false;
    // Taken even if another finger holds this node, so that the second finger doesn't press a node
    // behind it.
    touch->takePress();
    if (m_touch) return false;  // another finger is on it
    m_touch = touch;
    m_centreAtStart = centre();
    setUnderFinger(true);
    pressBegan(touch);
    return true;
}

void Pressable::touchMoved(Touch* touch) {
    dropPressIfMoved();
    if (touch != m_touch) return;  // its press was dropped, maybe for another finger's
    setUnderFinger(canAnswer() && isWithinReach(touch->location()));
    pressMoved(touch);
}

void Pressable::touchEnded(Touch* touch) {
    dropPressIfMoved();
    if (touch != m_touch) return;
    const bool fires = canAnswer() && isWithinReach(touch->location());
    // The press is over before pressFired runs, so code called there finds the node unpressed.
    dropPress();
    if (fires) pressFired();
}

void Pressable::setUnderFinger(bool underFinger) {
    if (underFinger == m_underFinger) return;
    m_underFinger = underFinger;
    underFingerChanged();
}

Point Pressable::centre() const {
    const Size size = contentSize();
    return toWorldSpace({size.width / 2, size.height / 2});
}

}  // namespace engine
