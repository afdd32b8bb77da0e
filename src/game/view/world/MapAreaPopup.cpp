#include "game/view/world/MapAreaPopup.h"

#include "game/view/world/PanelCellMapAreaTable.h"

MapAreaPopup::MapAreaPopup()
    : TAVBasePopupView(PopupType::Middle), m_list(engine::adopt(new PanelCellMapAreaTable)) {
    constexpr engine::Point kPlace{0, 20};
    constexpr engine::Size kSize{390, 370};
    m_list->setPosition(kPlace);
    m_list->setContentSize(kSize);
    m_list->setListener(this);
    m_list->initTable();
    getContentLayer()->addChild(m_list);
}

void MapAreaPopup::setMapAreaList(const std::vector<MapArea*>& areas) {
    if (!areas.empty()) setTitle(areas.front()->areaName);
    m_list->updateCellMapAreaList(areas);
}

void MapAreaPopup::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* data) {
    const auto* row = dynamic_cast<PanelCellMapAreaData*>(data);
    if (row && m_listener) m_listener->onMapAreaClick(row->getMapArea());
    removeFromParent();
}
