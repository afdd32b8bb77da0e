#pragma once

#include <string>
#include <vector>

#include "game/view/guild/GuildApplyListView.h"
#include "game/view/guild/GuildListView.h"
#include "game/view/guild/GuildMemberView.h"
#include "game/view/guild/PanelMyGuild.h"
#include "game/view/popup/TAVBasePopupView.h"

/// The window of the guilds. Everybody sees the list of all guilds, and the page of the own guild. Members
/// also see the list of members. The leader and the elders also see who wants to join.
class TAVGuildView : public TAVBasePopupView {
public:
    static TAVGuildView* createView();
    TAVGuildView();

    GuildMemberView* getMemberView() const { return m_members; }  ///< Null for players without a guild.

    // The server has answered
    void refreshGuildListview(const std::vector<engine::Ref<TAVGuildInfo>>& page);
    void refreshMyGuildView();
    void refreshMyGuildView(const TAVGuild* guild,
                            const std::vector<engine::Ref<TAVGuildBuilding>>& buildings);
    void refreshGuildNotice(const std::string& notice);
    void refreshGuildMemberList(const std::vector<engine::Ref<TAVGuildMember>>& page);  ///< One more page.
    void refreshGuildApplyList(const std::vector<engine::Ref<TAVGuildMember>>& page);
    void browseGuildApplyList();  ///< Somebody has been accepted or refused.

    void onClose() override;  ///< Back to the map.

private:
    /// Adds both pages when the player has joined a guild, and removes them when he has left it. A new title
    /// has an effect when the window opens again.
    void showMemberViewAndApplyListView();
    void addApplicants(TAVTabViewContainer& tabs);
    void refreshApplyTip();

    engine::Ref<GuildListView> m_guilds;
    engine::Ref<PanelMyGuild> m_myGuild;
    engine::Ref<GuildMemberView> m_members;
    engine::Ref<GuildApplyListView> m_applicants;
    engine::Weak<engine::Sprite> m_applyTip;  // the red dot on the tab of the applicants
};
