#include "game/view/guild/GuildListView.h"

#include "game/net/requests/GuildRequests.h"

GuildListView::GuildListView() : GuildPage(&TAVGuildInfo::id, GuildRequests::sendBrowseGuildList) {}

void GuildListView::onEnter() {
    m_table->updateCellGuildList({});
    GuildPage::onEnter();
}
