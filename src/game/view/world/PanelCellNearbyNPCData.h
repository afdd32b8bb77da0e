/*
 * Wraps an NPC as a list record: getNpc gives it back to callers, and fill passes the same NPC to
 * the row view.
 */
#pragma once

#include "game/view/list/ViewCellData.h"
#include "game/view/world/PanelCellNearbyNPC.h"
#include "game/world/CNPC.h"

/// Somebody in the list of the people nearby.
class PanelCellNearbyNPCData : public ViewCellData<PanelCellNearbyNPC> {
public:
    explicit PanelCellNearbyNPCData(CNPC* npc) : m_npc(npc) {}

    CNPC* getNpc() const { return m_npc; }

private:
    void fill(PanelCellNearbyNPC* view) override { view->setCellNPCView(m_npc); }

    engine::Ref<CNPC> m_npc;
};
