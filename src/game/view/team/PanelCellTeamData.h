/*
 * Holds one team for a list row and fills the row's view from it.
 */
#pragma once

#include "game/data/social/TAVTeam.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/team/PanelCellTeam.h"

/// One of the teams on the map, in a list.
class PanelCellTeamData : public ViewCellData<PanelCellTeam> {
public:
    explicit PanelCellTeamData(TAVTeam* team) : m_team(team) {}

    TAVTeam* getTeam() const { return m_team; }
    // Reads through m_team without a check, so a row needs a real team.
    int32_t getID() const { return m_team->id; }

    std::string toString() const override { return m_team->toString(); }

private:
    void fill(PanelCellTeam* view) override { view->setTeam(*m_team); }

    engine::Ref<TAVTeam> m_team;
};
