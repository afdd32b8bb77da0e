/*
 * Announces the winner of a guild war with the rewards, and lets the player leave the battlefield.
 * The caller passes just the winner's id, and the name is looked up in the battle data of the
 * current map. So refreshView has to run while that map's data is still loaded.
 */
#include "game/view/guild/PanelGuildBattleResultView.h"

#include "game/data/guild/TAVGTerritory.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/net/requests/TravelRequests.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/world/CWorld.h"
#include "platform/engine/text/Label.h"

namespace {

// Matches the id against the two guilds of the battle. With no battle data, or an id that fits
// neither, the result is the literal text "null".
std::string nameOf(int guild) {
    const TAVMapInfo* map = CWorld::instance()->getTAVMapInfo();
    const TAVGTerritory* territory = map ? map->guildBattleData.get() : nullptr;
    if (territory && territory->guildID1 == guild) return territory->guildName1;
    if (territory && territory->guildID2 == guild) return territory->guildName2;
    return "null";
}

}  // namespace

const LayoutBindings<PanelGuildBattleResultView> PanelGuildBattleResultView::s_bindings = {
    member("guildName", &PanelGuildBattleResultView::m_winner),
    member("money1Count", &PanelGuildBattleResultView::m_diamonds),
    member("stoneCount", &PanelGuildBattleResultView::m_stone),
    member("woodCount", &PanelGuildBattleResultView::m_wood),
    handler("onLeavePressed", &PanelGuildBattleResultView::onLeavePressed),
};

void PanelGuildBattleResultView::refreshView(int winner, int stone, int wood, int diamonds) {
    setText(m_winner, nameOf(winner) + "获胜!");
    setText(m_diamonds, std::to_string(diamonds));
    setText(m_stone, std::to_string(stone));
    setText(m_wood, std::to_string(wood));
}

void PanelGuildBattleResultView::onLeavePressed() {
    // The request to leave goes out first, then the popup closes. Nothing here waits for an
    // answer.
    TravelRequests::sendJumpOutGuildBattle();
    TAVBasePopupView::closeAround(this);
}
