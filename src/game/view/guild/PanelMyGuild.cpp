/*
 * Shows the player's own guild with its buildings, or a page for players without one. Entering the
 * view runs refreshMyGuildView without arguments, which either shows the page without a guild or
 * asks the server for the data. The overload with a guild then fills the page. On the way,
 * refreshInfoView stores the guild's id and the player's title, and the enter and quit buttons
 * depend on these later.
 */
#include "game/view/guild/PanelMyGuild.h"

#include "game/data/guild/TAVGuild.h"
#include "game/data/guild/TAVGuildMember.h"
#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/requests/GuildRequests.h"
#include "game/net/requests/TravelRequests.h"
#include "game/view/guild/PanelCellGuildBuilding.h"
#include "game/view/guild/TAVCreateGuildPopupView.h"
#include "game/view/guild/TAVGuildDonatePopupView.h"
#include "game/view/guild/TAVModifyNoticePopupView.h"
#include "game/view/popup/Popups.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"
#include "platform/engine/control/Button.h"

namespace {

/// Of the guild's buildings only the first two can be used.
bool isInUse(const TAVGuildBuilding* building) {
    // Ids 3, 4 and 5 are filtered out: 2 passes, 3 does not, and 6 would pass again.
    constexpr int8_t kSkillHall = 3, kBattlefield = 5;
    return building->buildingId < kSkillHall || building->buildingId > kBattlefield;
}

}  // namespace

const LayoutBindings<PanelMyGuild> PanelMyGuild::s_bindings = {
    labels<PanelMyGuild>(),
    member("myPoints", &PanelMyGuild::m_myPoints),
    member("haveGuildLayer", &PanelMyGuild::m_haveGuildLayer),
    member("noGuildLayer", &PanelMyGuild::m_noGuildLayer),
    member("tableLayer", &PanelMyGuild::m_tableLayer),
    member("quitBtn", &PanelMyGuild::m_quit),
    member("alterBtn", &PanelMyGuild::m_alter),
    member("donateBtn", &PanelMyGuild::m_donate),
    member("enterBtn", &PanelMyGuild::m_enter),
    handler("onEnterPressed", &PanelMyGuild::onEnterPressed),
    handler("onDonatePressed", &PanelMyGuild::onDonatePressed),
    handler("onQuitPressed", &PanelMyGuild::onQuitPressed),
    handler("onCreatePressed", &PanelMyGuild::onCreatePressed),
    handler("onAlterPressed", &PanelMyGuild::onAlterPressed),
};

void PanelMyGuild::onLoadCompleted() {
    const engine::Rect kList{0, 0, 460, 345};
    // Both pages stay hidden until it is known whether the player has a guild.
    setShown(m_haveGuildLayer, false);
    setShown(m_noGuildLayer, false);
    if (m_tableLayer) m_table = addListTo<PanelCellGuildBuildingTable>(*m_tableLayer, kList);
}

void PanelMyGuild::onEnter() {
    LayoutView::onEnter();
    refreshMyGuildView();
}

void PanelMyGuild::refreshMyGuildView() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    // Clears the old rows first, so they do not stay on screen while the request is under way.
    showBuildings({});
    // The layers are left alone here; they change when the overload below is called with a guild.
    if (player->m_myGuildData) return GuildRequests::sendGetMyGuildInfo();
    setShown(m_haveGuildLayer, false);
    setShown(m_noGuildLayer, true);
}

void PanelMyGuild::refreshMyGuildView(const TAVGuild* guild,
                                      const std::vector<engine::Ref<TAVGuildBuilding>>& buildings) {
    // A null guild leaves the page and its labels as they are, but the building list is still
    // replaced.
    if (guild) {
        setShown(m_haveGuildLayer, true);
        setShown(m_noGuildLayer, false);
        refreshInfoView(*guild);
    }
    showBuildings(buildings);
}

void PanelMyGuild::refreshInfoView(const TAVGuild& guild) {
    m_guildID = guild.id;
    showGuild(guild);
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    setText(m_myPoints, std::to_string(player->getGPoints()));
    if (!player->m_myGuildData) return;
    // Has to come before m_title is read below. The title also decides later whether quitting is
    // refused or, after the question, deletes the guild.
    setguildTitle(player->m_myGuildData->title);
    const bool isLeader = m_title == TAVGuildMember::Leader;
    // Only the leader gets the button for changing the notice. With it there are four buttons to
    // fit in, hence the new placement.
    setShown(m_alter, isLeader);
    if (isLeader) placeLeadersButtons();
}

void PanelMyGuild::placeLeadersButtons() {
    constexpr float kQuitX = 65, kEnterX = 395, kApart = 110;
    // Either all four buttons are placed or none, so a missing one can't leave a half-changed row.
    if (!m_quit || !m_alter || !m_donate || !m_enter) return;
    m_quit->setPosition(kQuitX, m_quit->y());
    m_enter->setPosition(kEnterX, m_enter->y());
    // Gives even steps of 110 from left to right: quit at 65, alter at 175, donate at 285 and
    // enter at 395. The alter button also takes its height from the quit button.
    m_alter->setPosition(kQuitX + kApart, m_quit->y());
    m_donate->setPosition(kEnterX - kApart, m_donate->y());
}

void PanelMyGuild::showBuildings(const std::vector<engine::Ref<TAVGuildBuilding>>& buildings) {
    // Works on a copy, because the filter removes entries and the caller's list must stay whole.
    // The copy holds references, not new buildings.
    std::vector<engine::Ref<TAVGuildBuilding>> inUse = buildings;
    std::erase_if(inUse, [](const TAVGuildBuilding* building) { return !isInUse(building); });
    if (m_table) m_table->updateCellGuildBuildingList(inUse);
}

// ---- What a member can do

void PanelMyGuild::onEnterPressed() {
    // An id of 0 means that no guild has been shown yet, and nothing is sent.
    if (m_guildID) TravelRequests::sendJumpInGuild(m_guildID);
}

void PanelMyGuild::onDonatePressed() {
    Popups::open(TAVGuildDonatePopupView::create());
}

void PanelMyGuild::onQuitPressed() {
    constexpr int kQuitQuestion = 1;
    // A leader is turned away before the question opens, so leaving normally concerns ordinary
    // members.
    if (m_title == TAVGuildMember::Leader) return Toasts::showToastText("会长不能退出公会");
    Popups::showConfirm(kQuitQuestion, "确定要退出该公会吗？", !Popups::kHasCloseButton, Popups::kTwoButtons,
                        Popups::kRed, this);
}

/// The player may have become the leader while the question was open. Then the guild is deleted.
void PanelMyGuild::confrimOkPressed(PanelConfirm* /*dialog*/) {
    // Looks at the title again at the moment of the answer, as refreshInfoView may have changed it
    // since the question opened.
    if (m_title == TAVGuildMember::Leader)
        GuildRequests::sendDeleteGuild();
    else
        GuildRequests::sendLeaveGuild();
}

void PanelMyGuild::onCreatePressed() {
    Popups::open(TAVCreateGuildPopupView::create());
}

void PanelMyGuild::onAlterPressed() {
    Popups::open(TAVModifyNoticePopupView::create());
}
