#pragma once

#include "game/data/guild/TAVGuildBuilding.h"
#include "game/view/LayoutView.h"

/// A row of the own guild's buildings. Its button opens all about the building.
class PanelCellGuildBuilding : public LayoutView<PanelCellGuildBuilding> {
public:
    static constexpr const char* LAYOUT = "cellGuild";
    static constexpr engine::Size ROW_SIZE{480, 76};
    static const LayoutBindings<PanelCellGuildBuilding> s_bindings;

    void setGuildBuilding(TAVGuildBuilding* building);

    void onLoadCompleted() override;

private:
    void onCheckPressed();

    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Label> m_upgrading;
    engine::Ref<TAVGuildBuilding> m_building;
};
