#pragma once

#include "game/view/LayoutView.h"

namespace engine {
class Button;
}
class TAVTerritory;

/// A row of the list of territories: what it looks like, and who holds it.
class PanelCellGuildBattle : public LayoutView<PanelCellGuildBattle> {
public:
    static constexpr const char* LAYOUT = "cellGuildBattle";
    static constexpr engine::Size ROW_SIZE{386, 70};
    static const LayoutBindings<PanelCellGuildBattle> s_bindings;

    void setData(TAVTerritory* territory);
    void setHighlight(bool isHighlighted);  ///< As the selected row.

private:
    void showHolder(const std::string& guild);

    engine::Weak<engine::Button> m_background;
    engine::Weak<engine::Sprite> m_icon;
    engine::Weak<engine::Sprite> m_flag;
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Layer> m_infoLayer;
};
