#include "game/view/guild/GuildListView.h"

#include "game/net/TAVMsgHelper.h"

GuildListView::GuildListView() : GuildPage(TAVMsgHelper::sendBrowseGuildList) {}

void GuildListView::onEnter() {
    m_guilds.clear();
    table().updateCellGuildList(m_guilds);
    m_keepsRowsInSight = false;
    GuildPage::onEnter();
}

void GuildListView::refreshGuildListView(const std::vector<engine::Ref<TAVGuildInfo>>& page) {
    if (page.empty()) return;
    addNew(m_guilds, page, &TAVGuildInfo::id);
    engine::Point offset = table().contentOffset();
    offset.y -= PanelCellGuild::ROW_SIZE.height * static_cast<float>(page.size());
    table().updateCellGuildList(m_guilds);
    if (m_keepsRowsInSight) table().setContentOffset(offset);
    m_keepsRowsInSight = true;
}
