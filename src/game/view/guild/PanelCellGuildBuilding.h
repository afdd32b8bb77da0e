/*
 * Defines the list of the own guild's buildings. The table takes the records, the cell data holds
 * one building, and the row keeps a reference to it too, since its button passes the building to
 * the popup.
 */
#pragma once

#include "game/data/guild/TAVGuildBuilding.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A row of the list of the own guild's buildings. Its button opens a popup about the building.
class PanelCellGuildBuilding : public LayoutView<PanelCellGuildBuilding> {
public:
    // The same layout as PanelCellGuild, so a change to its names or size concerns both rows.
    static constexpr const char* LAYOUT = "cellGuild";
    static constexpr engine::Size ROW_SIZE{480, 76};
    static const LayoutBindings<PanelCellGuildBuilding> s_bindings;

    void setGuildBuilding(TAVGuildBuilding* building);

    void onLoadCompleted() override;

private:
    void onCheckPressed();

    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_name;
    // Created in onLoadCompleted. The row's child list keeps it alive, not this weak reference.
    engine::Weak<engine::Label> m_upgrading;
    engine::Ref<TAVGuildBuilding> m_building;
};

class PanelCellGuildBuildingData : public ViewCellData<PanelCellGuildBuilding> {
public:
    explicit PanelCellGuildBuildingData(TAVGuildBuilding* building) : m_building(building) {}

private:
    void fill(PanelCellGuildBuilding* view) override { view->setGuildBuilding(m_building); }

    engine::Ref<TAVGuildBuilding> m_building;
};

class PanelCellGuildBuildingTable : public ListLayer<PanelCellGuildBuildingData> {
public:
    void updateCellGuildBuildingList(const std::vector<engine::Ref<TAVGuildBuilding>>& buildings) {
        showRecords(buildings, NullRecord::IsLeftOut);
    }
};
