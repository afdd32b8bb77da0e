#pragma once

#include <cstdint>
#include <vector>

#include "game/view/guild/TAVGuildView.h"
#include "game/view/scene/WindowScene.h"

/// The guilds. What can be done about a member is asked of this scene by his card.
class TAVGuildScene : public WindowScene<TAVGuildView> {
public:
    TAVGuildScene() : WindowScene(!SYNCS_STEPS) {}

    void addCheckAction(int32_t playerID);  ///< Selects a member and asks for his card.
    int32_t getSelectGuildID() const { return m_selected; }
    void setSelectGuildID(int32_t playerID) { m_selected = playerID; }
    int8_t getObserverTittle() const { return m_observedTitle; }  ///< Of the member whose card is open.
    void setObserverTittle(int8_t title) { m_observedTitle = title; }
    /// Whether the next page of members begins their list anew.
    bool getisRefreshMemberList() const { return m_refreshesMembers; }
    void setisRefreshMemberList(bool refresh) { m_refreshesMembers = refresh; }
    TAVGuildView* getGuildView() const { return getView(); }

    void actionDidExecute(TAVAction* action) override;

    void refreshCheckGuildInfoView(const TAVGuild* guild);  ///< Opens the card of another guild.

    // What the window does, for those who know only the scene
    void refreshMyGuildView(const TAVGuild* guild,
                            const std::vector<engine::Ref<TAVGuildBuilding>>& buildings);
    void refreshMyGuildView();
    void refreshGuildListview(const std::vector<engine::Ref<TAVGuildInfo>>& page);
    void refreshGuildApplyListview(const std::vector<engine::Ref<TAVGuildMember>>& page);

private:
    int32_t m_selected = -1;  // nobody
    int8_t m_observedTitle = 0;
    bool m_refreshesMembers = false;
};
