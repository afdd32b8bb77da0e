#include "game/view/guild/GuildApplyListView.h"

#include "game/net/requests/GuildRequests.h"

GuildApplyListView::GuildApplyListView()
    : GuildPage(&TAVGuildMember::playerID, GuildRequests::sendBrowseGuildApplyList) {}

void GuildApplyListView::refreshGuildListView(const Page& page) {
    m_records.add(page);
    m_table->updateCellGuildList(page, MemberListType::Applicants);
}
