/*
 * Shows the price and the chance of the next improvement, or another layer once the item has
 * reached its highest level. Pressing the button sends a request and doesn't touch the item, so
 * new values appear with the next refreshByData.
 */
#include "game/view/forge/PanelForgeImproveActionBar.h"

#include "game/data/item/TAVItem.h"
#include "game/net/requests/ForgeRequests.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelForgeImproveActionBar> PanelForgeImproveActionBar::s_bindings = {
    member("canIntensifyLayer", &PanelForgeImproveActionBar::m_canIntensifyLayer),
    member("intensifyEndLayer", &PanelForgeImproveActionBar::m_intensifyEndLayer),
    member("cost", &PanelForgeImproveActionBar::m_cost),
    member("successRate", &PanelForgeImproveActionBar::m_successRate),
    handler("onIntensifyPressed", &PanelForgeImproveActionBar::onIntensifyPressed),
};

void PanelForgeImproveActionBar::refreshByData(TAVPlayerItem* item) {
    constexpr int kTenthsInPercent = 10;
    // Stored before the checks, so after a null item the button sends nothing.
    m_item = item;
    if (!item) return;
    const TAVItem* row = item->getItem();
    if (row->isMissing) return;
    // With a maximum of 10, an item at level 9 shows the price of level 10, and one at level 10
    // shows the end layer.
    const bool isAtItsBest = item->improveLevel >= row->getMaxImprovedLV();
    setShown(m_canIntensifyLayer, !isAtItsBest);
    setShown(m_intensifyEndLayer, isAtItsBest);
    if (isAtItsBest) return;
    // The division drops the rest: 855 tenths are shown as 85%.
    setText(m_successRate, std::to_string(row->getImprovedSuccess() / kTenthsInPercent) + "%");
    setText(m_cost, std::to_string(row->getImproveCost(item->improveLevel + 1)));
}

void PanelForgeImproveActionBar::onIntensifyPressed() {
    if (m_item) ForgeRequests::sendImproveItem(m_item->slotPos, m_item->itemID);
}
