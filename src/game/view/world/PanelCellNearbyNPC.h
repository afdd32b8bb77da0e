/*
 * Shows NPCs as a list of rows. The table turns the NPCs it is given into records and leaves out
 * null ones; a record's fill passes its NPC to the row view, which sets the name and the sign.
 */
#pragma once

#include <vector>

#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"
#include "game/world/CNPC.h"

/// A row of the list of NPCs nearby.
class PanelCellNearbyNPC : public LayoutView<PanelCellNearbyNPC> {
public:
    static constexpr const char* LAYOUT = "cellNearbyNpc";
    static constexpr engine::Size ROW_SIZE{390, 70};
    static const LayoutBindings<PanelCellNearbyNPC> s_bindings;

    /// A sign shows what the NPC is there for: travelling, trade or missions.
    void setCellNPCView(CNPC* npc);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Label> m_nameText;
    engine::Weak<engine::Sprite> m_npcSign;
};

class PanelCellNearbyNPCData : public ViewCellData<PanelCellNearbyNPC> {
public:
    explicit PanelCellNearbyNPCData(CNPC* npc) : m_npc(npc) {}

    CNPC* getNpc() const { return m_npc; }

private:
    // The view gets the NPC for this call and keeps no pointer to it; the record is what holds on
    // to it.
    void fill(PanelCellNearbyNPC* view) override { view->setCellNPCView(m_npc); }

    engine::Ref<CNPC> m_npc;
};

class PanelCellNearbyNPCTable : public ListLayer<PanelCellNearbyNPCData> {
public:
    void updateCellNearbyNPCList(const std::vector<CNPC*>& npcs) { showRecords(npcs, NullRecord::IsLeftOut); }
};
