/*
 * Shows a team member's name, team mark and portrait. Name and leadership come from the member's
 * record, the portrait from the player's model in the world. The follow text isn't part of
 * setMember: it needs its own call to setFollowInfo.
 */
#include "game/view/list/PanelCellTeamMember.h"

#include "game/data/player/TAVBasePlayer.h"
#include "game/data/social/TAVMember.h"
#include "game/data/style/CRes.h"
#include "game/view/widget/Pictures.h"
#include "game/world/CModel.h"
#include "game/world/CWorld.h"
#include "game/world/figure/QVSpriteImageView.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellTeamMember> PanelCellTeamMember::s_bindings = {
    member("layerSpriteIcon", &PanelCellTeamMember::m_layerSpriteIcon),
    member("player_name", &PanelCellTeamMember::m_playerName),
    member("follow", &PanelCellTeamMember::m_follow),
    member("img_team", &PanelCellTeamMember::m_teamMark),
};

void PanelCellTeamMember::setMember(TAVMember* member) {
    if (!member) return;
    setName(member->name.c_str());
    setTeamInfo(member->isLeader());
    CModel* model = CWorld::instance()->getModel(member->playerId);
    // The cast gives null both when there is no model and when its data is of another class. The
    // portrait then stays as it was.
    if (const auto* player = dynamic_cast<TAVBasePlayer*>(model ? model->getData() : nullptr))
        setIcon(player->m_icon);
}

void PanelCellTeamMember::setName(const char* name) {
    setText(m_playerName, name);
}

void PanelCellTeamMember::setTeamInfo(bool isLeader) {
    // Without the mark's sprite this logs and leaves, and setMember carries on with the portrait.
    if (!m_teamMark) return engine::log("setTeamInfo m_teamInfo = null");
    setPicture(m_teamMark, CRes::getTeamMarkFile(isLeader));
}

void PanelCellTeamMember::setIcon(const QVIcon& icon) {
    // The portrait's view is made in onLoadCompleted, so an icon set before that is dropped.
    if (m_spriteView) m_spriteView->setWithIcon(icon);
}

void PanelCellTeamMember::setFollowInfo(bool isLeader, bool follows) {
    // Leadership is tested first: for a leader the value of follows doesn't matter.
    setText(m_follow, isLeader ? "" : follows ? "跟随 " : "不跟随 ");
}

void PanelCellTeamMember::onLoadCompleted() {
    constexpr bool kMirrored = true;
    m_spriteView =
        Pictures::addSpriteImageViewToParent(m_layerSpriteIcon, QVSpriteImageView::SMALL_ICON, kMirrored);
}
