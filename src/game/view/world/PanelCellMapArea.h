/*
 * Lists maps in two columns: the table makes a record per map, and the record's fill passes that
 * map to a cell view, which writes the labels. Null maps in the input get no record.
 */
#pragma once

#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"
#include "game/world/MapArea.h"

/// A map in a list of two columns. It shows which level a player needs there.
class PanelCellMapArea : public LayoutView<PanelCellMapArea> {
public:
    static constexpr const char* LAYOUT = "cellMapHalf";
    static constexpr engine::Size ROW_SIZE{185, 68};
    static const LayoutBindings<PanelCellMapArea> s_bindings;

    void setMapArea(const MapArea* area);

private:
    engine::Weak<engine::Label> m_mapLv;
    engine::Weak<engine::Label> m_mapName;
};

class PanelCellMapAreaData : public ViewCellData<PanelCellMapArea> {
public:
    explicit PanelCellMapAreaData(MapArea* area) : m_area(area) {}

    MapArea* getMapArea() const { return m_area; }

private:
    void fill(PanelCellMapArea* view) override { view->setMapArea(m_area); }

    engine::Ref<MapArea> m_area;
};

class PanelCellMapAreaTable : public ListLayer<PanelCellMapAreaData> {
public:
    // The 2 is the number of columns; two cells of 185 side by side take 370 of width.
    PanelCellMapAreaTable() : ListLayer(2) {}

    void updateCellMapAreaList(const std::vector<MapArea*>& areas) {
        showRecords(areas, NullRecord::IsLeftOut);
    }
};
