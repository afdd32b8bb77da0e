#pragma once

#include "game/view/guild/PanelCellGuildBuilding.h"
#include "game/view/list/ViewCellData.h"

/// A building of the own guild, in a list.
class PanelCellGuildBuildingData : public ViewCellData<PanelCellGuildBuilding> {
public:
    explicit PanelCellGuildBuildingData(TAVGuildBuilding* building) : m_building(building) {}

private:
    void fill(PanelCellGuildBuilding* view) override { view->setGuildBuilding(m_building); }

    engine::Ref<TAVGuildBuilding> m_building;
};
