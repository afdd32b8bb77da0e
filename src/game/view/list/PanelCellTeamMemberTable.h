/*
 * Declares the table of team members.
 */
#pragma once

#include "game/view/list/ListLayer.h"

class PanelCellTeamMemberData;
class TAVMember;

/// The own team.
class PanelCellTeamMemberTable : public ListLayer<PanelCellTeamMemberData> {
public:
    // Its body is in the .cpp, which includes the row data class.
    ~PanelCellTeamMemberTable() override;
    void updateMemberList(const std::vector<TAVMember*>& members);
};
