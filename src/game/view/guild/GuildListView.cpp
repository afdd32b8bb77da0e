#include "game/view/guild/GuildListView.h"

#include "game/net/TAVMsgHelper.h"

GuildListView::GuildListView() : GuildPage(&TAVGuildInfo::id, TAVMsgHelper::sendBrowseGuildList) {}

void GuildListView::onEnter() {
    m_table->updateCellGuildList({});
    GuildPage::onEnter();
}
