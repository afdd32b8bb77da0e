/*
 * Turns a touched row into a login. The id of the row's character goes into the login context, and
 * the running login scene then opens the connection.
 */
#include "game/view/login/TAVPlayerListPopupView.h"

#include "game/data/player/TAVPlayer.h"
#include "game/net/login/CLoginContext.h"
#include "game/view/login/PanelCellPlayerList.h"
#include "game/view/login/TAVLoginScene.h"
#include "game/view/scene/RunningScene.h"

TAVPlayerListPopupView* TAVPlayerListPopupView::create() {
    return engine::createWithInit<TAVPlayerListPopupView>();
}

TAVPlayerListPopupView::TAVPlayerListPopupView() : TAVBasePopupView(PopupType::Middle) {
    setTitle("选择角色");
    m_list = addListTo<PanelCellPlayerListTable>(getContentLayer(), this);
}

void TAVPlayerListPopupView::updatePlayerList(const std::vector<engine::Ref<TAVPlayer>>& players) {
    m_list->updateCellPlayerListList(players);
}

void TAVPlayerListPopupView::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* data) {
    const auto* row = dynamic_cast<PanelCellPlayerListData*>(data);
    // Rows of another type, or without a character, are ignored.
    if (!row || !row->getplayer()) return;
    // Must come before connectSocket(), which isn't told the character.
    CLoginContext::instance()->setSelectedPlayer(row->getplayer()->m_id);
    if (auto* login = runningScene<TAVLoginScene>()) login->connectSocket();
}
