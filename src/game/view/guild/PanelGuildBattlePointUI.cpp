/*
 * Shows both guilds' scores as numbers and bars, and a clock that counts down. The territory is
 * looked up from the current map each time it is needed and is not stored. Entering the scene
 * shows the present score and starts the per-frame update; leaving stops it. The score changes
 * only through refreshView, while update touches just the clock.
 */
#include "game/view/guild/PanelGuildBattlePointUI.h"

#include <algorithm>
#include <memory>

#include "engine/util/QVTimeUtil.h"
#include "game/data/guild/TAVGTerritory.h"
#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/style/CStyle.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/view/widget/Texts.h"
#include "game/world/CWorld.h"
#include "platform/engine/text/Label.h"

namespace {

/// The territory where the player is now; null anywhere else.
TAVGTerritory* currentTerritory() {
    const CWorld* world = CWorld::instance();
    const TAVMapInfo* map = world->getTAVMapInfo();
    // The map id is checked as well as the map, so battle data is not used on a map of another
    // kind.
    return map && TAVMapInfo::isTerritoryMap(world->getMapID()) ? map->guildBattleData.get() : nullptr;
}

/// The length of a bar, in points. It is also the bar's scale, as bars are one point long in the layout. At
/// the score that wins the war, a bar is 79 points long.
float lengthOfBar(int points) {
    constexpr int kFull = 79, kPointsToWin = 200;
    // The product is made in whole numbers and turned into a float before the division, which
    // keeps the fraction: 100 points give 7900 / 200 = 39.5.
    return static_cast<float>(points * kFull) / kPointsToWin;
}

}  // namespace

const LayoutBindings<PanelGuildBattlePointUI> PanelGuildBattlePointUI::s_bindings = {
    member("lblOurPoints", &PanelGuildBattlePointUI::m_ownPoints),
    member("lblEnemyPoints", &PanelGuildBattlePointUI::m_enemyPoints),
    member("lblTime", &PanelGuildBattlePointUI::m_time),
    member("lblEnemy", &PanelGuildBattlePointUI::m_enemy),
    member("lblOur", &PanelGuildBattlePointUI::m_own),
    member("barBlue", &PanelGuildBattlePointUI::m_ownBar),
    member("barRed", &PanelGuildBattlePointUI::m_enemyBar),
};

void PanelGuildBattlePointUI::onLoadCompleted() {
    // Gives the labels and bars a defined state, 0 to 0, until a territory is known.
    refreshView(0, 0);
    for (engine::Label* label :
         {m_ownPoints.get(), m_enemyPoints.get(), m_time.get(), m_enemy.get(), m_own.get()})
        Texts::setLabelTTFStroke(label, {0, 0, 0}, CStyle::OUTLINE_WIDTH);
}

void PanelGuildBattlePointUI::onEnter() {
    LayoutView::onEnter();
    // Off a territory map there is nothing to read, and the score stays as it was.
    if (TAVGTerritory* territory = currentTerritory()) refreshView(territory);
    scheduleUpdate();
}

void PanelGuildBattlePointUI::onExit() {
    unscheduleUpdate();
    LayoutView::onExit();
}

void PanelGuildBattlePointUI::refreshView(TAVGTerritory* territory) {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player || !player->m_myGuildData) return;
    const int32_t guild = player->m_myGuildData->id;
    // The enemy's points come first in the call. With points1 = 120 and points2 = 50, a member of
    // guild 1 sees 120 as his own and 50 as the enemy's; a member of guild 2 sees the reverse.
    if (guild == territory->guildID1) refreshView(territory->points2, territory->points1);
    if (guild == territory->guildID2) refreshView(territory->points1, territory->points2);
}

void PanelGuildBattlePointUI::refreshView(int enemyPoints, int ownPoints) {
    setText(m_enemyPoints, std::to_string(enemyPoints));
    setText(m_ownPoints, std::to_string(ownPoints));
    // The scale is the length itself: 50 points stretch the bar to 19.75.
    if (m_enemyBar) m_enemyBar->setScaleX(lengthOfBar(enemyPoints));
    if (m_ownBar) m_ownBar->setScaleX(lengthOfBar(ownPoints));
}

void PanelGuildBattlePointUI::update(float /*seconds*/) {
    const TAVGTerritory* territory = currentTerritory();
    if (!territory) return;
    // Measured against the server's clock in every update, so an uneven frame rate adds no error.
    // The lower bound of 0 keeps the clock from going negative.
    const int64_t left = std::max<int64_t>(0, territory->extraValue - QVTimeUtil::getServerTime());
    // Stops further updates, but this one still goes on to write the final time. The next onEnter
    // starts the updates again.
    if (left == 0) unscheduleUpdate();
    // The helper returns an array that the caller must free; the unique_ptr does so with delete[].
    const std::unique_ptr<int[]> parts(QVTimeUtil::splitTimeDuration(left));
    setText(m_time, engine::formatted("%02d:%02d", parts[2], parts[3]));
}
