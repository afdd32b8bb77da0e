#include "game/view/guild/GuildMemberView.h"

#include "engine/util/NotBuilt.h"

void GuildMemberView::refreshGuildListView(const std::vector<engine::Ref<TAVGuildMember>>& /*members*/,
                                           int /*total*/, bool /*reload*/) {
    notBuilt("GuildMemberView::refreshGuildListView");
}
