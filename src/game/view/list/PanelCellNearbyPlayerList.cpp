/*
 * Writes one nearby player's record into a row: team mark, name, level and job, ladder rank and
 * battle icon. setCellRoundInfo passes the record's fields to one setter each. Team membership
 * isn't taken from the record but looked up in the world by player ID.
 */
#include "game/view/list/PanelCellNearbyPlayerList.h"

#include "game/data/player/ModelInfoText.h"
#include "game/data/social/TAVAroundInfo.h"
#include "game/data/social/TAVTeam.h"
#include "game/data/style/CRes.h"
#include "game/data/style/CStyle.h"
#include "game/view/widget/Texts.h"
#include "game/world/CModel.h"
#include "game/world/CWorld.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

using engine::formatted;

const LayoutBindings<PanelCellNearbyPlayerList> PanelCellNearbyPlayerList::s_bindings = {
    member("labelName", &PanelCellNearbyPlayerList::m_labelName),
    member("labelInfo", &PanelCellNearbyPlayerList::m_labelInfo),
    member("ladderRank", &PanelCellNearbyPlayerList::m_ladderRank),
    member("identityImg", &PanelCellNearbyPlayerList::m_identityImg),
    member("status", &PanelCellNearbyPlayerList::m_status),
};

void PanelCellNearbyPlayerList::setCellRoundInfo(TAVAroundInfo* player) {
    setIdentityImg(player->playerId);
    setName(player->name.c_str());
    setInfo(player->level, player->job);
    setLadderRank(player->ladderRank);
    setStatus(player->status);
}

void PanelCellNearbyPlayerList::setIdentityImg(int playerId) {
    CModel* player = CWorld::instance()->getModel(playerId);
    if (!player) return;
    const TAVTeam* team = player->getTeam();
    // A player without a team has the mark hidden, so the picture is chosen only when there is a
    // team to ask for its leader.
    setShown(m_identityImg, team);
    if (team) setPicture(m_identityImg, CRes::getTeamMarkFile(team->isLeader(playerId)));
}

void PanelCellNearbyPlayerList::setName(const char* name) {
    setText(m_labelName, name);
}

void PanelCellNearbyPlayerList::setInfo(int level, int job) {
    // Level 35 gives "LV35 " and then the job's text. The temporary string behind c_str() lasts
    // until the whole statement ends.
    setText(m_labelInfo, formatted("LV%d %s", level, ModelInfoText::getJobText(job).c_str()));
}

void PanelCellNearbyPlayerList::setLadderRank(int rank) {
    // Rank 12 gives "天榜：12".
    setText(m_ladderRank, formatted("天榜：%d", rank));
}

void PanelCellNearbyPlayerList::setStatus(int status) {
    constexpr int kInBattle = 1;
    // Status 1 shows the icon. Another value, such as 0 or 2, hides it, which matters when the
    // same view is filled again.
    setShown(m_status, status == kInBattle);
    if (status == kInBattle) setPicture(m_status, CStyle::instance()->battleIcon);
}

void PanelCellNearbyPlayerList::onLoadCompleted() {
    Texts::setLabelTTFStroke(m_labelName, CStyle::INK, CStyle::OUTLINE_WIDTH);
}
