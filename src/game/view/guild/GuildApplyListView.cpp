#include "game/view/guild/GuildApplyListView.h"

#include "game/net/TAVMsgHelper.h"

GuildApplyListView::GuildApplyListView() : GuildPage(TAVMsgHelper::sendBrowseGuildApplyList) {}

void GuildApplyListView::refreshGuildListView(const std::vector<engine::Ref<TAVGuildMember>>& page) {
    table().updateCellGuildList(page, MemberListType::Applicants);
}
