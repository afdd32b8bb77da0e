/*
 * Connects the applicants' request to the paging of GuildPage.
 */
#include "game/view/guild/GuildApplyListView.h"

#include "game/net/requests/GuildRequests.h"

GuildApplyListView::GuildApplyListView() : GuildPage(GuildRequests::sendBrowseGuildApplyList) {}
