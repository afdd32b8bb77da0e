#pragma once

#include <cstdint>

#include "game/view/LayoutView.h"

/// A row of the player's missions: its mark, and to whom it leads.
class PanelCellMission : public LayoutView<PanelCellMission> {
public:
    static constexpr const char* LAYOUT = "cellMission";
    static constexpr engine::Size ROW_SIZE{390, 70};
    static const LayoutBindings<PanelCellMission> s_bindings;

    void setMissionID(int32_t id);

private:
    engine::Weak<engine::Label> m_info;
    engine::Weak<engine::Sprite> m_icon;
    engine::Weak<engine::Label> m_name;
};
