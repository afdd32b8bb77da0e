#pragma once

#include <cstdint>
#include <vector>

#include "game/view/guild/TAVGuildView.h"
#include "game/view/scene/WindowScene.h"

/// The guilds. The buttons on a member's card post actions, and this scene sends the requests for them.
class TAVGuildScene : public WindowScene<TAVGuildView> {
public:
    TAVGuildScene() : WindowScene(!SYNCS_STEPS) {}

    void addCheckAction(int32_t playerID);  ///< Selects a member and asks for his card.
    int32_t getSelectGuildID() const { return m_selected; }
    void setSelectGuildID(int32_t playerID) { m_selected = playerID; }
    /// The title of the member whose card is open.
    int8_t getObserverTittle() const { return m_observedTitle; }
    void setObserverTittle(int8_t title) { m_observedTitle = title; }
    /// True when the next page of members replaces their list.
    bool getisRefreshMemberList() const { return m_refreshesMembers; }
    void setisRefreshMemberList(bool refresh) { m_refreshesMembers = refresh; }
    TAVGuildView* getGuildView() const { return getView(); }

    void actionDidExecute(TAVAction* action) override;

    void refreshCheckGuildInfoView(const TAVGuild* guild);  ///< Opens the card of another guild.

    // Pass the call to the window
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
