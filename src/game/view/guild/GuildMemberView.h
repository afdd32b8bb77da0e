#pragma once

#include "game/view/guild/GuildPage.h"
#include "game/view/guild/PanelCellGuildMember.h"

/// The members of the own guild. When the list already has all members of a later page, that page was the
/// last one. Then the list asks for no more pages until the tab opens again.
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
    bool m_staysAtTheEnd = false;  // true after the first page
    bool m_hasMore = false;
};
