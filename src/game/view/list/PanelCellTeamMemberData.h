/*
 * Connects a team member's record to the row view that shows it.
 */
#pragma once

#include "game/data/social/TAVMember.h"
#include "game/view/list/PanelCellTeamMember.h"
#include "game/view/list/ViewCellData.h"

/// A member in the list of the own team.
class PanelCellTeamMemberData : public ViewCellData<PanelCellTeamMember> {
public:
    explicit PanelCellTeamMemberData(TAVMember* member) : m_member(member) {}

    TAVMember* getMember() const { return m_member; }

private:
    void fill(PanelCellTeamMember* view) override { view->setMember(m_member); }

    // Outlives the row's view, so a new view can be filled from the same record.
    engine::Ref<TAVMember> m_member;
};
