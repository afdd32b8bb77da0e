/*
 * Stores the own player's new progress in a dungeon, refreshes the open world panels, and notes
 * the dungeon if a reward for it should be shown. The reward depends on the step from the old
 * level to the new one, which sets the order in execute.
 */
#include "game/answers/push/TAVControlUpdatePlayerDungeon.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/world/PanelNewWorld.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlUpdatePlayerDungeon::toString() {
    return "UpdatePlayerDungeon " + TAVControl::toString() + (m_dungeon ? m_dungeon->toString() : " null");
}

void TAVControlUpdatePlayerDungeon::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    m_dungeon = in->readObject<TAVPlayerDungeon>();
}

void TAVControlUpdatePlayerDungeon::execute() {
    CWorld* world = CWorld::instance();
    log("TAVControlUpdatePlayerDungeon::execute rewardDungeonID() == %d", world->getRewardDungeonID());
    if (!m_dungeon) return;
    const int32_t dungeonID = m_dungeon->m_dungeonId;
    // Must be read before addPlayerDungeon stores the new progress, because the old level can't be
    // asked for afterwards.
    const int32_t levelBefore = world->getplayerDungeonLevel(dungeonID);
    if (TAVPlayer* player = world->getMyPlayerData()) player->addPlayerDungeon(m_dungeon);
    for (auto* panel : openViews<PanelNewWorld>()) panel->updateNPCFinderButton();
    // An id above 0 marks a pending reward: if 12 is noted and a message for 15 arrives, 12 stays.
    if (world->getRewardDungeonID() > 0) return;  // another reward waits to be shown
    if (world->needShowDungeonReward(m_dungeon, levelBefore)) world->setRewardDungeonID(dungeonID);
}
