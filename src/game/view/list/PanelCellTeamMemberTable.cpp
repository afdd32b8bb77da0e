/*
 * Hands the team's members to the list, with a null entry as its end, and logs when the table is
 * destroyed.
 */
#include "game/view/list/PanelCellTeamMemberTable.h"

#include "game/view/list/PanelCellTeamMemberData.h"
#include "platform/engine/base/Log.h"

PanelCellTeamMemberTable::~PanelCellTeamMemberTable() {
    engine::log("~PanelCellTeamMemberTable !!!");
}

void PanelCellTeamMemberTable::updateMemberList(const std::vector<TAVMember*>& members) {
    showRecords(members, NullRecord::EndsTheList);
}
