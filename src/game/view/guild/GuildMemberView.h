#pragma once

#include "game/view/guild/GuildPage.h"
#include "game/view/guild/PanelCellGuildMember.h"

/// The members of the own guild. The list keeps them while the player looks at another tab, and then begins
/// with the first page again. A page with nobody new is the last one, unless the list had it before. Then the
/// list asks for no more pages until the tab opens again.
class GuildMemberView : public GuildPage<PanelCellGuildMemberTable> {
public:
    GuildMemberView();

    /// Adds a page to the list. With `reload`, clears the list first.
    void refreshGuildListView(const std::vector<engine::Ref<TAVGuildMember>>& page, bool reload);

    void onEnter() override;
    void scrollEnd(const engine::Point& offset) override;

private:
    void clear();
    void showMembers() { m_table->updateCellGuildList(m_members, MemberListType::Members); }

    std::vector<engine::Ref<TAVGuildMember>> m_members;
    int32_t m_listedPages = 0;
    bool m_staysAtTheEnd = false;  // true after the first page
    bool m_hasMore = false;
};
