/*
 * Connects a territory to the row that shows it. The reference keeps the territory alive as long
 * as this data, and a highlight reaches the row only while there is one.
 */
#pragma once

#include "game/data/guild/TAVTerritory.h"
#include "game/view/guild/PanelCellGuildBattle.h"
#include "game/view/list/ViewCellData.h"

/// A territory in the list of them.
class PanelCellGuildBattleData : public ViewCellData<PanelCellGuildBattle> {
public:
    explicit PanelCellGuildBattleData(TAVTerritory* territory) : m_territory(territory) {}

    TAVTerritory* getTerritory() const { return m_territory; }
    // The territory must not be null.
    int32_t getID() const { return m_territory->id; }

    void setHighlighted(bool isHighlighted) {
        if (getCellNode()) getCellNode()->setHighlight(isHighlighted);
    }

private:
    void fill(PanelCellGuildBattle* view) override { view->setData(m_territory); }

    engine::Ref<TAVTerritory> m_territory;
};
