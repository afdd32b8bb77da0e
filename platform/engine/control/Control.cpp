/*
 * Keeps the handlers and the state of a control. The state setters store their flag and go through
 * show, which calls stateChanged when the stored state differs. Between pressBegan and pressFired,
 * m_setSincePress tells whether a setter has run.
 */
#include "platform/engine/control/Control.h"

#include <algorithm>

namespace engine {

Control::Control() {
    setAnchor({0.5f, 0.5f});
}

// ---- Handlers

void Control::addHandler(Object* target, ControlHandler handler, ControlEvent event) {
    if (!target || !handler) return;
    m_handlers.push_back({{target, std::move(handler)}, event});
}

bool Control::hasHandlers() const {
    // A handler whose target is gone counts as false, so it can't make the control answer touches.
    return std::any_of(m_handlers.begin(), m_handlers.end(),
                       [](const Handler& handler) { return static_cast<bool>(handler.call); });
}

void Control::send(ControlEvent event) {
    const Ref<Control> kept = this;
    // Walks a copy, because a handler may add others; those first hear the next event.
    for (const Handler& handler : std::vector(m_handlers)) {
        if (handler.event == event) handler.call(this, event);
    }
}

// ---- States

void Control::setEnabled(bool enabled) {
    m_enabled = enabled;
    if (!enabled) dropPress();
    show(enabled ? ControlState::Normal : ControlState::Disabled);
}

void Control::setHighlighted(bool highlighted) {
    m_highlighted = highlighted;
    show(highlighted ? ControlState::Highlighted : m_enabled ? ControlState::Normal : ControlState::Disabled);
}

void Control::setSelected(bool selected) {
    m_selected = selected;
    show(selected ? ControlState::Selected : m_enabled ? ControlState::Normal : ControlState::Disabled);
}

void Control::show(ControlState state) {
    // Comes before the early return, since setting the same state again is a decision too.
    m_setSincePress = true;
    if (state == m_state) return;
    m_state = state;
    stateChanged();
}

// ---- Under the finger

bool Control::canAnswer() const {
    return m_enabled && hasHandlers();
}

void Control::pressBegan(Touch*) {
    // Reset before sending, so that a state set by a TouchDown handler survives pressFired.
    m_setSincePress = false;
    send(ControlEvent::TouchDown);
}

void Control::pressFired() {
    if (m_highlighted && !m_setSincePress) setHighlighted(false);
    send(ControlEvent::TouchUpInside);
}

}  // namespace engine
