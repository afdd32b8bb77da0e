/*
 * Shows a player either as a member or as an applicant, in one layout with two sets of nodes.
 * setGuild first switches the sets and then fills in the texts of the chosen one. The buttons use
 * the same stored player: two of them answer an application, and the third has the guild scene
 * look at a member.
 */
#include "game/view/guild/PanelCellGuildMember.h"

#include "game/data/guild/TAVGuildMember.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/requests/GuildRequests.h"
#include "game/view/guild/TAVGuildScene.h"
#include "game/view/scene/RunningScene.h"
#include "game/world/CWorld.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellGuildMember> PanelCellGuildMember::s_bindings = {
    member("acceptBtn", &PanelCellGuildMember::m_accept),
    member("checkBtn", &PanelCellGuildMember::m_check),
    member("refuseBtn", &PanelCellGuildMember::m_refuse),
    member("levelLabel", &PanelCellGuildMember::m_level),
    member("nameLabel", &PanelCellGuildMember::m_name),
    member("applyInfo", &PanelCellGuildMember::m_applyInfo),
    member("labGuildTittle", &PanelCellGuildMember::m_title),
    handler("onAcceptPressed", &PanelCellGuildMember::onAcceptPressed),
    handler("onRefusePressed", &PanelCellGuildMember::onRefusePressed),
    handler("onLookPressed", &PanelCellGuildMember::onLookPressed),
};

// The member must not be null, as both ways of showing it read its fields.
void PanelCellGuildMember::setGuild(TAVGuildMember* member, MemberListType type) {
    m_member = member;
    const bool isApplicant = type == MemberListType::Applicants;
    for (engine::Node* node : std::initializer_list<engine::Node*>{m_accept, m_refuse, m_applyInfo})
        setShown(node, isApplicant);
    // Level and name are hidden for applicants because m_applyInfo holds both in one line.
    for (engine::Node* node : std::initializer_list<engine::Node*>{m_check, m_level, m_name, m_title})
        setShown(node, !isApplicant);
    if (isApplicant)
        showApplicant();
    else
        showMember();
}

void PanelCellGuildMember::showMember() {
    // The mark for offline players follows the name after a space.
    setText(m_name, m_member->name + " " + (m_member->isOnline ? "" : "(离线)"));
    setText(m_level, "等级:" + std::to_string(m_member->level));
    setText(m_title, TAVGuildMember::getTitleText(m_member->title));
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    // Must come after setGuild has shown the button, as it hides it again in the player's own row.
    // It is hidden too while the own player isn't known.
    setShown(m_check, player && player->m_id != m_member->playerID);
}

void PanelCellGuildMember::showApplicant() {
    // Level 12 and the name Wolf give "Lv:12 Wolf 申请入会".
    setText(m_applyInfo, "Lv:" + std::to_string(m_member->level) + " " + m_member->name + " 申请入会");
}

void PanelCellGuildMember::onAcceptPressed() {
    // Only sends the request; the row itself doesn't change here.
    GuildRequests::sendAcceptGuildApply(m_member->playerID);
}

void PanelCellGuildMember::onRefusePressed() {
    GuildRequests::sendRejectGuildApply(m_member->playerID);
}

void PanelCellGuildMember::onLookPressed() {
    auto* scene = runningScene<TAVGuildScene>();
    // Does nothing unless the guild scene is the one running.
    if (!scene) return;
    scene->addCheckAction(m_member->playerID);
    scene->setObserverTittle(m_member->title);
}
