#pragma once

#include "game/view/guild/PanelCellGuildMemberData.h"
#include "game/view/list/ListLayer.h"

/// Who is in the own guild, or wants to be.
class PanelCellGuildMemberTable : public ListLayer<PanelCellGuildMemberData> {
public:
    void updateCellGuildList(const std::vector<engine::Ref<TAVGuildMember>>& members, MemberListType type) {
        showRecords(members, NullRecord::IsLeftOut, type);
    }
};
