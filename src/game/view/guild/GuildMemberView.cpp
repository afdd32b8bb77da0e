#include "game/view/guild/GuildMemberView.h"

#include "game/net/requests/GuildRequests.h"

GuildMemberView::GuildMemberView()
    : GuildPage(&TAVGuildMember::playerID, GuildRequests::sendBrowseGuildMemberList) {}

void GuildMemberView::refreshGuildListView(const Page& page, bool reload) {
    if (reload) m_records.clear();
    m_records.show(page, *m_table, MemberListType::Members);
}
