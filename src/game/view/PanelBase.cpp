/*
 * Passes the view's enabled state on to its state control while drawing, and changes layout
 * elements that may be absent.
 */
#include "game/view/PanelBase.h"

#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

void PanelBase::removePopupView() {
    constexpr int kPopupTag = 1;
    removeChildByTag(kPopupTag);
}

void PanelBase::draw() {
    Layer::draw();
    // Only the state at drawing time counts: disable() followed by enable() between two frames
    // leaves both flags equal, and the control isn't touched.
    if (m_wasEnabled == m_isEnabled) return;
    m_wasEnabled = m_isEnabled;
    onStateChange();
}

void PanelBase::setText(engine::Label* label, const std::string& text) {
    if (label) label->setString(text);
}

void PanelBase::setPicture(engine::Sprite* sprite, const std::string& file) {
    if (sprite) sprite->setPicture(file);
}

void PanelBase::setShown(engine::Node* node, bool isShown) {
    if (node) node->setVisible(isShown);
}

void PanelBase::setPale(engine::Node* node, bool isPale) {
    constexpr uint8_t kPale = 50, kSolid = 255;
    if (node) node->setOpacity(isPale ? kPale : kSolid);
}

void PanelBase::onStateChange() {
    if (m_stateControl) m_stateControl->setEnabled(m_isEnabled);
}
