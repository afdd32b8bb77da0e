#include "game/view/guild/GuildApplyListView.h"

#include "game/net/requests/GuildRequests.h"

GuildApplyListView::GuildApplyListView()
    : GuildPage(&TAVGuildMember::playerID, GuildRequests::sendBrowseGuildApplyList) {}

void GuildApplyListView::refreshGuildListView(const Page& page) {
    m_records.add(page);
    const bool isBeyondTheLast = page.empty() && !m_records.all().empty();
    if (!isBeyondTheLast) m_table->updateCellGuildList(page, MemberListType::Applicants);
}
