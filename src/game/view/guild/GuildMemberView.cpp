#include "game/view/guild/GuildMemberView.h"

#include "game/net/TAVMsgHelper.h"

GuildMemberView::GuildMemberView() : GuildPage(TAVMsgHelper::sendBrowseGuildMemberList) {}

void GuildMemberView::onEnter() {
    m_hasMore = true;
    m_staysAtTheEnd = false;
    GuildPage::onEnter();
}

void GuildMemberView::scrollEnd(const engine::Point& offset) {
    if (m_hasMore) GuildPage::scrollEnd(offset);
}

void GuildMemberView::clear() {
    m_members.clear();
    m_page = FIRST_PAGE;
    m_hasMore = true;
    m_staysAtTheEnd = false;
    showMembers();
}

void GuildMemberView::refreshGuildListView(const std::vector<engine::Ref<TAVGuildMember>>& page,
                                           bool reload) {
    constexpr engine::Point kShortOfTheEnd{0, -10};  // which would ask for yet another page
    if (reload) clear();
    if (page.empty()) return;
    const bool isLonger = addNew(m_members, page, &TAVGuildMember::playerID);
    showMembers();
    if (m_staysAtTheEnd) table().setContentOffset(kShortOfTheEnd);
    // The first page has nobody new when the tab opens again; there can still be more behind it.
    const bool isOver = !isLonger && m_page > FIRST_PAGE;
    m_staysAtTheEnd = !isOver;
    if (isOver) m_hasMore = false;
}
