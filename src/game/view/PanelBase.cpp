#include "game/view/PanelBase.h"

void PanelBase::removePopupView() {
    constexpr int kPopupTag = 1;
    removeChildByTag(kPopupTag);
}

void PanelBase::onStateChange() {
    if (m_stateControl) m_stateControl->setEnabled(m_isEnabled);
}

void PanelBase::draw() {
    Layer::draw();
    if (m_wasEnabled == m_isEnabled) return;
    m_wasEnabled = m_isEnabled;
    onStateChange();
}
