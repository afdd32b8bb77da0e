/*
 * Connects a nearby player's record to the row view that shows it.
 */
#pragma once

#include "game/data/social/TAVAroundInfo.h"
#include "game/view/list/PanelCellNearbyPlayerList.h"
#include "game/view/list/ViewCellData.h"

/// Somebody in the list of the players nearby.
class PanelCellNearbyPlayerListData : public ViewCellData<PanelCellNearbyPlayerList> {
public:
    explicit PanelCellNearbyPlayerListData(TAVAroundInfo* player) : m_player(player) {}

    TAVAroundInfo* getAroundInfo() const { return m_player; }
    // Doesn't touch the view. The new record shows at the next fill.
    void setAroundInfo(TAVAroundInfo* player) { m_player = player; }

private:
    void fill(PanelCellNearbyPlayerList* view) override { view->setCellRoundInfo(m_player); }

    // Holds on to the record between fills, since views come and go.
    engine::Ref<TAVAroundInfo> m_player;
};
