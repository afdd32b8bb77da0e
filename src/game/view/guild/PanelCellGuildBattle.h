/*
 * Defines the list of territories and its rows. The cell data holds a reference to a territory and
 * fills the row view from it. Highlighting takes the same way, from the cell data to the row and
 * on to its background button.
 */
#pragma once

#include "game/data/guild/TAVTerritory.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A row of the list of territories. It shows a picture of the territory, and which guild holds it.
class PanelCellGuildBattle : public LayoutView<PanelCellGuildBattle> {
public:
    static constexpr const char* LAYOUT = "cellGuildBattle";
    static constexpr engine::Size ROW_SIZE{386, 70};
    static const LayoutBindings<PanelCellGuildBattle> s_bindings;

    void setData(TAVTerritory* territory);
    void setHighlight(bool isHighlighted);

private:
    void showHolder(const std::string& guild);

    // A button, because its highlighted state marks the row.
    engine::Weak<engine::Button> m_background;
    engine::Weak<engine::Sprite> m_icon;
    engine::Weak<engine::Sprite> m_flag;
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Layer> m_infoLayer;
};

class PanelCellGuildBattleData : public ViewCellData<PanelCellGuildBattle> {
public:
    explicit PanelCellGuildBattleData(TAVTerritory* territory) : m_territory(territory) {}

    TAVTerritory* getTerritory() const { return m_territory; }
    // Reads through the pointer, so the territory must not be null, although setData accepts null.
    int32_t getID() const { return m_territory->id; }

    // The state goes straight to the row and isn't stored here; without a row the call does
    // nothing.
    void setHighlighted(bool isHighlighted) {
        if (getCellNode()) getCellNode()->setHighlight(isHighlighted);
    }

private:
    void fill(PanelCellGuildBattle* view) override { view->setData(m_territory); }

    engine::Ref<TAVTerritory> m_territory;
};

class PanelCellGuildBattleTable : public ListLayer<PanelCellGuildBattleData> {};
