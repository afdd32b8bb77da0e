/*
 * Gathers the pages of guilds in one growing list, which starts empty whenever the tab opens.
 */
#include "game/view/guild/GuildListView.h"

#include "game/net/requests/GuildRequests.h"
#include "game/view/list/NewRecords.h"

GuildListView::GuildListView() : GuildPage(GuildRequests::sendBrowseGuildList) {}

void GuildListView::onEnter() {
    m_guilds.clear();
    m_table->updateCellGuildList(m_guilds);
    GuildPage::onEnter();
}

void GuildListView::refreshGuildListView(const std::vector<engine::Ref<TAVGuildInfo>>& page) {
    if (page.empty()) return;
    // Must be read before the new guilds are added.
    const bool isFirstPage = m_guilds.empty();
    const float comesBelow = PanelCellGuild::ROW_SIZE.height * static_cast<float>(page.size());
    // Ten guilds lower the old offset by 10 * 76 = 760, which makes up for the rows added below.
    const float offset = m_table->getOffset() - comesBelow;
    addNewRecords(m_guilds, page, &TAVGuildInfo::id);
    m_table->updateCellGuildList(m_guilds);
    if (!isFirstPage) m_table->setOffset(offset);
}
