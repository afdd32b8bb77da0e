#pragma once

#include "game/view/guild/GuildPage.h"
#include "game/view/guild/PanelCellGuildMember.h"

/// The players who want to join the own guild. Only one page of them is shown at a time.
class GuildApplyListView : public GuildPage<PanelCellGuildMemberTable> {
public:
    GuildApplyListView();

    void refreshGuildListView(const std::vector<engine::Ref<TAVGuildMember>>& page) {
        m_table->updateCellGuildList(page, MemberListType::Applicants);
    }
    void browseFirstPage() { browse(FIRST_PAGE); }
};
