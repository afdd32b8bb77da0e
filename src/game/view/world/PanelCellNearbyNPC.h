#pragma once

#include "game/view/LayoutView.h"

class CNPC;

/// A row of the people nearby.
class PanelCellNearbyNPC : public LayoutView<PanelCellNearbyNPC> {
public:
    static constexpr const char* LAYOUT = "cellNearbyNpc";
    static constexpr engine::Size ROW_SIZE{390, 70};
    static const LayoutBindings<PanelCellNearbyNPC> s_bindings;

    /// With the sign of what he is there for: to travel, to trade, or for missions.
    void setCellNPCView(CNPC* npc);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Label> m_nameText;
    engine::Weak<engine::Sprite> m_npcSign;
};
