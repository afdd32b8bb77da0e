#pragma once

#include "game/view/guild/GuildPage.h"
#include "game/view/guild/PanelCellGuildMemberTable.h"

/// Who wants to join the own guild: one page at a time.
class GuildApplyListView : public GuildPage<PanelCellGuildMemberTable, TAVGuildMember> {
public:
    GuildApplyListView();

    void refreshGuildListView(const Page& page);
    void browseFirstPage() { m_records.browse(); }
};
