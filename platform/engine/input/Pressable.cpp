#include "platform/engine/input/Pressable.h"

#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/input/Touch.h"
#include "platform/engine/input/TouchListener.h"

namespace engine {

namespace {
constexpr float kMovedAway = 10;  // points
}

Pressable::Pressable() {
    TouchListener* listener = TouchListener::create(false);
    listener->onBegan = [this](Touch* touch) { return touchBegan(touch); };
    listener->onMoved = [this](Touch* touch) { touchMoved(touch); };
    listener->onEnded = [this](Touch* touch) { touchEnded(touch); };
    listener->onCancelled = [this](Touch*) { dropPress(); };
    Dispatcher::instance()->add(listener, this);
}

Pressable::~Pressable() = default;

void Pressable::dropPress() {
    if (!m_touch) return;
    m_touch = nullptr;
    pressEnded(false);
}

void Pressable::dropPressIfMoved() {
    if (m_touch && (centre() - m_centreAtStart).length() > kMovedAway) dropPress();
}

void Pressable::onExit() {
    dropPress();
    Node::onExit();
}

bool Pressable::touchBegan(Touch* touch) {
    if (touch->isPressTaken() || !canAnswer() || !isWithinReach(touch->location())) return false;
    touch->takePress();
    if (m_touch) return false;  // another finger is on it
    m_touch = touch;
    m_centreAtStart = centre();
    pressBegan(touch);
    return true;
}

void Pressable::touchMoved(Touch* touch) {
    dropPressIfMoved();
    if (m_touch) pressMoved(touch, canAnswer() && isWithinReach(touch->location()));
}

void Pressable::touchEnded(Touch* touch) {
    dropPressIfMoved();
    if (!m_touch) return;
    m_touch = nullptr;
    pressEnded(canAnswer() && isWithinReach(touch->location()));
}

Point Pressable::centre() const {
    const Size size = contentSize();
    return toWorldSpace({size.width / 2, size.height / 2});
}

}  // namespace engine
