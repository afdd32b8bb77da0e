#pragma once

#include "game/view/list/ListLayer.h"
#include "game/view/world/PanelCellMapAreaData.h"

/// The maps of an area in two columns.
class PanelCellMapAreaTable : public ListLayer<PanelCellMapAreaData> {
public:
    PanelCellMapAreaTable() : ListLayer(2) {}

    void updateCellMapAreaList(const std::vector<MapArea*>& areas) {  ///< From the first one on.
        showRecords(areas, NullRecord::IsLeftOut);
    }
};
