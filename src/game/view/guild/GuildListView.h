#pragma once

#include "game/view/guild/GuildPage.h"
#include "game/view/guild/PanelCellGuildTable.h"

/// All guilds, the first in rank on top.
class GuildListView : public GuildPage<PanelCellGuildTable, TAVGuildInfo> {
public:
    GuildListView();

    void refreshGuildListView(const Page& page) { m_records.show(page, *m_table); }

    void onEnter() override;
};
