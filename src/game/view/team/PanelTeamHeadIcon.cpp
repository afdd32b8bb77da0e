/*
 * Shows the face, level and leader mark of one team mate and queues a request for his details when
 * pressed. setMember also stores the id that a later press sends.
 */
#include "game/view/team/PanelTeamHeadIcon.h"

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/social/TAVMember.h"
#include "game/data/style/CStyle.h"
#include "game/view/widget/Pictures.h"
#include "game/view/widget/Texts.h"
#include "game/view/world/PanelPlayerInfo.h"
#include "game/world/CWorld.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelTeamHeadIcon> PanelTeamHeadIcon::s_bindings = {
    member("flagLeader", &PanelTeamHeadIcon::m_leaderMark),
    member("headIcon", &PanelTeamHeadIcon::m_face),
    member("lblLevel", &PanelTeamHeadIcon::m_level),
    handler("onSelectPressed", &PanelTeamHeadIcon::onSelectPressed),
};

void PanelTeamHeadIcon::onLoadCompleted() {
    Texts::setLabelTTFStroke(m_level, {0, 0, 0}, CStyle::OUTLINE_WIDTH);
}

void PanelTeamHeadIcon::setMember(const TAVMember& member) {
    setShown(m_leaderMark, member.isLeader());
    Pictures::showPlayerFace(m_face, member.job, member.sex);
    // Level 30 is shown as LV30.
    setText(m_level, engine::formatted("LV%d", member.level));
    m_playerID = member.playerId;
}

void PanelTeamHeadIcon::onSelectPressed() {
    // The id is 0 until setMember has run, so an earlier press does nothing.
    if (m_playerID < 1) return;
    // The view type is set before the action is queued, so it is in place when the action is
    // carried out.
    CWorld::instance()->setPInfoViewType(PanelPlayerInfo::TeamMate);
    TAVActionManager::instance()->addAction(new TAVAction(TAVActionType::ShowPlayerInfo, m_playerID));
}
