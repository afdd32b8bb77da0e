/*
 * Fills a list with maps and passes the chosen one to the listener as a MapArea.
 */
#include "game/view/world/MapAreaPopup.h"

#include "game/view/world/PanelCellMapArea.h"

MapAreaPopup::MapAreaPopup() : TAVBasePopupView(PopupType::Middle) {
    const engine::Rect kArea{0, 20, 390, 370};
    m_list = addListTo<PanelCellMapAreaTable>(*getContentLayer(), kArea, this);
}

void MapAreaPopup::setMapAreaList(const std::vector<MapArea*>& areas) {
    // The title comes from the first map, so the maps should share one area name. An empty list
    // keeps the earlier title.
    if (!areas.empty()) setTitle(areas.front()->areaName);
    m_list->updateCellMapAreaList(areas);
}

void MapAreaPopup::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* data) {
    const auto* row = dynamic_cast<PanelCellMapAreaData*>(data);
    if (row && m_listener) m_listener->onMapAreaClick(row->getMapArea());
    removeFromParent();
}
