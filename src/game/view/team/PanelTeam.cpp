/*
 * Shows the other members of the own team and turns touches into queued actions. A touched row
 * opens a popup menu that carries the member, and the chosen text is looked up in kEntries to find
 * the action and the id to send. The leave and dissolve buttons queue an action with the team's id
 * and then close the surrounding popup. The player is fetched through teamMate() at each use, so
 * no pointer to him is kept between calls.
 */
#include "game/view/team/PanelTeam.h"

#include <algorithm>

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/view/list/PanelCellTeamMember.h"
#include "game/view/popup/MenuPopupView.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/social/MenuHelper.h"
#include "platform/engine/control/Button.h"

using engine::log;

namespace {

/// An entry of the menu about a member: the action for the scene, and whose id the action carries.
struct Entry {
    const char* text;
    int action;
    enum { OwnTeam, Member } id;
};
// The texts are the keys of the lookup in onMenuSelected, so they must equal the texts that
// MenuHelper puts into the menu. A chosen text that is not in this table closes the menu without
// an action.
constexpr Entry kEntries[] = {
    {"跟随", TAVActionType::FollowMember, Entry::OwnTeam},
    {"暂离", TAVActionType::Unfollow, Entry::OwnTeam},
    {"踢出队伍", TAVActionType::KickMember, Entry::Member},
    {"委任队长", TAVActionType::AppointLeader, Entry::Member},
    {"查看详细", TAVActionType::ShowPlayerInfo, Entry::Member},
};

/// The own player, or null when he isn't in a team.
CPlayer* teamMate() {
    CPlayer* player = CWorld::instance()->getMyPlayer();
    return player && player->hasTeam() ? player : nullptr;
}

}  // namespace

const LayoutBindings<PanelTeam> PanelTeam::s_bindings = {
    member("normal_dismiss", &PanelTeam::m_dismiss),
    member("disable_dismiss", &PanelTeam::m_cannotDismiss),
    member("team_list_layer", &PanelTeam::m_teamListLayer),
    handler("leavePressed", &PanelTeam::onLeavePressed),
    handler("dismissPressed", &PanelTeam::onDismissPressed),
};

void PanelTeam::onLoadCompleted() {
    initTeamMemberList();
    refreshButton();
}

void PanelTeam::initTeamMemberList() {
    if (!m_teamListLayer) return log("initTeamMemberList m_teamListLayer == null");
    log("m_teamListLayer  retaincount = %d", m_teamListLayer->referenceCount());
    // The list must exist before refreshMembers, which fills it through m_members.
    m_members = addListTo<PanelCellTeamMemberTable>(*this, m_teamListLayer->boundingBox(), this);
    refreshMembers();
}

void PanelTeam::refreshUI() {
    refreshMembers();
    refreshButton();
}

void PanelTeam::refreshMembers() {
    std::vector<TAVMember*> members;
    // Without a team the vector stays empty, and the list is updated with no members.
    if (CPlayer* player = teamMate()) player->getTeamMembersWithoutMe(members);
    if (m_members) m_members->updateMemberList(members);
}

void PanelTeam::refreshButton() {
    CPlayer* player = teamMate();
    const bool isLeader = player && player->isTeamLeader();
    setShown(m_dismiss, isLeader);
    // Without a team isLeader is false, so this button is the one shown.
    setShown(m_cannotDismiss, !isLeader);
}

// ---- The menu about a member

void PanelTeam::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* data) {
    const auto* row = dynamic_cast<PanelCellTeamMemberData*>(data);
    TAVMember* member = row ? row->getMember() : nullptr;
    TAVBasePopupView* popup = TAVBasePopupView::around(this);
    // A row of another type, or a view that is not inside a popup, opens no menu.
    if (!member || !popup) return;
    std::vector<std::string> entries;
    MenuHelper::getMyTeamMenuList(member, entries);
    MenuPopupView* menu = MenuPopupView::create();
    menu->initPopupTitle(member->name);
    menu->initContent(entries);
    // onMenuSelected takes the member back from here, because the callback brings only the menu
    // and the text.
    menu->setObject(member);
    menu->listener = this;
    popup->addChild(menu);
}

void PanelTeam::onMenuSelected(MenuPopupView* menu, const std::string& text) {
    // The Ref holds the member while the menu is removed, since playerId is read after that.
    const engine::Ref<TAVMember> member = dynamic_cast<TAVMember*>(menu->getObject());
    if (!member) return log("PanelTeam::onMenuSelected member is null");
    log("PanelTeam:: onMenuSelected,member = %s, menuText = %s", member->name.c_str(), text.c_str());
    CPlayer* player = teamMate();
    if (!player) return;
    menu->removeFromParent();
    const auto* entry = std::ranges::find(kEntries, text, &Entry::text);
    if (entry == std::end(kEntries)) return;
    // Kicking a member sends his playerId, while following sends the team's id.
    const int32_t id = entry->id == Entry::OwnTeam ? player->getTeamID() : member->playerId;
    TAVActionManager::instance()->addAction(new TAVAction(entry->action, id));
}

// ---- Leaving the team

void PanelTeam::onLeavePressed() {
    sendTeamAction(TAVActionType::LeaveTeam);
    // Closing comes last, since this view sits inside the popup.
    removePopup();
}

void PanelTeam::onDismissPressed() {
    sendTeamAction(TAVActionType::DissolveTeam);
    removePopup();
}

void PanelTeam::sendTeamAction(int type) {
    // Without a team there is no id to send, so the press only closes the popup.
    if (CPlayer* player = teamMate())
        TAVActionManager::instance()->addAction(new TAVAction(type, player->getTeamID()));
}

void PanelTeam::removePopup() {
    TAVBasePopupView::closeAround(this);
}
