#include "game/view/guild/GuildApplyListView.h"

#include "game/net/requests/GuildRequests.h"
#include "game/view/list/TextWhenEmpty.h"

GuildApplyListView::GuildApplyListView()
    : GuildPage(&TAVGuildMember::playerID, GuildRequests::sendBrowseGuildApplyList) {}

void GuildApplyListView::refreshGuildListView(const Page& page) {
    m_records.add(page);
    const bool isBeyondTheLast = page.empty() && !m_records.all().empty();
    if (isBeyondTheLast) return;
    m_table->updateCellGuildList(page, MemberListType::Applicants);
    showTextWhenEmpty(*m_table, page.empty(), "现在没有人申请。去世界频道招呼大家来吧。");
}
