/*
 * Wraps the count panel in a popup and hands the item on to it. The panel makes all the checks;
 * this window keeps no state of its own besides the panel.
 */
#include "game/view/player/TAVUseItemCountPopupView.h"

#include "game/view/player/PanelUseItemCount.h"

TAVUseItemCountPopupView* TAVUseItemCountPopupView::create() {
    return engine::createWithInit<TAVUseItemCountPopupView>();
}

TAVUseItemCountPopupView::TAVUseItemCountPopupView() : m_content(PanelUseItemCount::createView()) {
    setTitle("批量使用");
    setTouchEnabled(true);
    if (m_content) getContentLayer()->addChild(m_content);
}

void TAVUseItemCountPopupView::setPlayerItem(const TAVPlayerItem* item) {
    if (m_content) m_content->setPlayerItem(item);
}
