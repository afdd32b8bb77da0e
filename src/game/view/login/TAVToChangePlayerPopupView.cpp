/*
 * Wraps a panel in a popup and passes the texts and the listener on to it. When there is no panel,
 * these calls do nothing.
 */
#include "game/view/login/TAVToChangePlayerPopupView.h"

#include "game/view/login/PanelToChangePlayer.h"

TAVToChangePlayerPopupView::TAVToChangePlayerPopupView()
    : TAVBasePopupView(PopupType::Small), m_panel(PanelToChangePlayer::createView()) {
    setTitle("登陆");
    setTouchEnabled(true);
    // The layer has to hold the panel, since m_panel is only a weak reference.
    if (m_panel) getContentLayer()->addChild(m_panel);
}

void TAVToChangePlayerPopupView::setLoginInfo(const std::string& region, const std::string& player) {
    if (!m_panel) return;
    m_panel->setRegionText(region);
    m_panel->setPlayerName(player);
}

void TAVToChangePlayerPopupView::setListener(TAVToChangePlayerListener* listener) {
    if (m_panel) m_panel->setListener(listener);
}
