/*
 * Keeps the members between visits to the tab, and stops the paging when a page brings nobody new.
 */
#include "game/view/guild/GuildMemberView.h"

#include <algorithm>

#include "game/net/requests/GuildRequests.h"
#include "game/view/list/NewRecords.h"

GuildMemberView::GuildMemberView() : GuildPage(GuildRequests::sendBrowseGuildMemberList) {}

void GuildMemberView::onEnter() {
    m_hasMore = true;
    m_staysAtTheEnd = false;
    GuildPage::onEnter();
}

void GuildMemberView::scrollEnd(const engine::Point& offset) {
    if (m_hasMore) GuildPage::scrollEnd(offset);
}

void GuildMemberView::refreshGuildListView(const std::vector<engine::Ref<TAVGuildMember>>& page,
                                           bool reload) {
    constexpr float kShortOfTheEnd = -10;  // a list at its end would ask for another page
    if (reload) clear();
    if (page.empty()) return;
    const bool isLonger = addNewRecords(m_members, page, &TAVGuildMember::playerID) > 0;
    showMembers();
    // The flag still has its value from the page before, so the first page after opening leaves
    // the offset alone.
    if (m_staysAtTheEnd) m_table->setOffset(kShortOfTheEnd);
    if (isLonger) m_listedPages = std::max(m_listedPages, m_page);
    // If page 3 brings nobody new after pages 1 and 2, 3 <= 2 ends the paging. On reopening, 1 <=
    // 2 lets it go on.
    m_hasMore = m_staysAtTheEnd = m_page <= m_listedPages;
}

void GuildMemberView::clear() {
    m_members.clear();
    m_page = FIRST_PAGE;
    m_listedPages = 0;
    m_staysAtTheEnd = false;
    showMembers();
}
