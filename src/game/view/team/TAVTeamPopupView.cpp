/*
 * Puts a PanelTeam into a large popup and passes refreshes on to it.
 */
#include "game/view/team/TAVTeamPopupView.h"

#include "game/view/team/PanelTeam.h"

TAVTeamPopupView* TAVTeamPopupView::create() {
    return engine::createWithInit<TAVTeamPopupView>();
}

TAVTeamPopupView::TAVTeamPopupView() : TAVBasePopupView(PopupType::Large), m_team(PanelTeam::createView()) {
    Node::setTag(TAG);
    setTitle("队伍");
    // m_team is weak, so the content layer has to hold the view.
    getContentLayer()->addChild(m_team);
}

void TAVTeamPopupView::refreshUI() {
    if (m_team) m_team->refreshUI();
}
