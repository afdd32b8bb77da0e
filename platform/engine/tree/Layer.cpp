/*
 * Makes a node as large as the window and passes touches and keys on to its virtual functions. The
 * touch listener is made once, when first needed, and then only switched on and off. The key
 * listener is made and registered anew each time keys are enabled, and removed when they are
 * disabled.
 */
#include "platform/engine/tree/Layer.h"

#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/input/KeyListener.h"
#include "platform/engine/input/TouchListener.h"
#include "platform/engine/tree/Director.h"

namespace engine {

Layer* Layer::create() {
    return createWithInit<Layer>();
}

Layer::Layer() {
    setAnchor({0.5f, 0.5f});
    setAnchorIgnored(true);
    // Names the base function because a virtual call in a constructor doesn't reach the override
    // of a derived class.
    Node::setContentSize(Director::instance()->windowSize());
}

Layer::~Layer() = default;

void Layer::setTouchEnabled(bool enabled) {
    m_touchEnabled = enabled;
    // Switching touches off in a layer that has no listener yet doesn't create one.
    if (enabled || m_touchListener) touchListener()->setEnabled(enabled);
}

void Layer::setTouchSwallows(bool swallows) {
    // The field keeps the choice for a listener that is created later.
    m_touchSwallows = swallows;
    if (m_touchListener) m_touchListener->setSwallows(swallows);
}

TouchListener* Layer::touchListener() {
    if (!m_touchListener) {
        m_touchListener = TouchListener::create(m_touchSwallows);
        m_touchListener->onBegan = [this](Touch* touch) { return onTouchBegan(touch); };
        m_touchListener->onMoved = [this](Touch* touch) { onTouchMoved(touch); };
        m_touchListener->onEnded = [this](Touch* touch) { onTouchEnded(touch); };
        m_touchListener->onCancelled = [this](Touch* touch) { onTouchCancelled(touch); };
        Dispatcher::instance()->add(m_touchListener, this);
    }
    return m_touchListener;
}

void Layer::setKeypadEnabled(bool enabled) {
    // Without this, enabling twice would register a second listener and lose hold of the first.
    if (enabled == isKeypadEnabled()) return;
    if (enabled) {
        m_keyListener = KeyListener::create();
        m_keyListener->onReleased = [this](int code) { onKeyReleased(code); };
        Dispatcher::instance()->add(m_keyListener, this);
    } else {
        Dispatcher::instance()->remove(m_keyListener);
        m_keyListener = nullptr;
    }
}

bool Layer::onTouchBegan(Touch*) {
    return false;
}

void Layer::onTouchMoved(Touch*) {}

void Layer::onTouchEnded(Touch*) {}

void Layer::onTouchCancelled(Touch*) {}

void Layer::onKeyReleased(int) {}

}  // namespace engine
