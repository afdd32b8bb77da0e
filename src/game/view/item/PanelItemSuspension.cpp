/*
 * Lays a card about one item over the scene and takes it away when a touch ends.
 */
#include "game/view/item/PanelItemSuspension.h"

#include "game/data/tables/CGameData.h"
#include "game/view/item/PanelItemInfo.h"

const LayoutBindings<PanelItemSuspension> PanelItemSuspension::s_bindings = {
    member("itemInfoLayer", &PanelItemSuspension::m_itemInfoLayer)};

PanelItemSuspension::PanelItemSuspension() {
    setTouchEnabled(true);
}

// Needs the loaded layout, whose layer holds the card.
void PanelItemSuspension::setItem(int itemId) {
    PanelItemInfo* card = PanelItemInfo::createView();
    if (!card || !m_itemInfoLayer) return;
    card->refreshViewByItem(CGameData::instance()->getItem(itemId));
    m_itemInfoLayer->addChild(card);
}

// The layer is made visible here, whatever the layout says.
void PanelItemSuspension::onLoadCompleted() {
    setShown(m_itemInfoLayer, true);
}
