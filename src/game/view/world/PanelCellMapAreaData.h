/*
 * Wraps a map as a list record: getMapArea gives the map back to callers, and fill passes the same
 * map to the cell view.
 */
#pragma once

#include "game/view/list/ViewCellData.h"
#include "game/view/world/PanelCellMapArea.h"
#include "game/world/MapArea.h"

/// A map in the list of an area.
class PanelCellMapAreaData : public ViewCellData<PanelCellMapArea> {
public:
    explicit PanelCellMapAreaData(MapArea* area) : m_area(area) {}

    MapArea* getMapArea() const { return m_area; }

private:
    void fill(PanelCellMapArea* view) override { view->setMapArea(m_area); }

    engine::Ref<MapArea> m_area;
};
