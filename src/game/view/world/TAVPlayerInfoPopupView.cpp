/*
 * Puts a player's card in a window titled with his name. initViewByData makes and fills the card,
 * and setViewType then chooses its buttons. Before there is a card, setViewType does nothing.
 */
#include "game/view/world/TAVPlayerInfoPopupView.h"

#include "game/data/player/TAVPlayerInfo.h"
#include "game/view/world/PanelPlayerInfo.h"

TAVPlayerInfoPopupView* TAVPlayerInfoPopupView::create() {
    return engine::createWithInit<TAVPlayerInfoPopupView>();
}

TAVPlayerInfoPopupView::TAVPlayerInfoPopupView() : TAVBasePopupView(PopupType::Large) {}

void TAVPlayerInfoPopupView::initViewByData(const TAVPlayerInfo* info) {
    if (!info) return;
    setTitle(info->name);
    m_card = PanelPlayerInfo::createView();
    if (!m_card) return;
    m_card->refreshViewByData(info);
    getContentLayer()->addChild(m_card);
}

void TAVPlayerInfoPopupView::setViewType(int viewType) {
    if (m_card) m_card->refreshViewWithType(viewType);
}
