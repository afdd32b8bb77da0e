#pragma once

#include "game/view/guild/GuildPage.h"
#include "game/view/guild/PanelCellGuildMemberTable.h"

/// The members of the own guild.
class GuildMemberView : public GuildPage<PanelCellGuildMemberTable, TAVGuildMember> {
public:
    GuildMemberView();

    /// Adds a page to the list, or begins it anew with this one.
    void refreshGuildListView(const Page& page, bool reload);
};
