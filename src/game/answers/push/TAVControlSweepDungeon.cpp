/*
 * Records a swept dungeon in the own player's list, if his data is there.
 */
#include "game/answers/push/TAVControlSweepDungeon.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/player/TAVPlayer.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlSweepDungeon::toString() {
    return RecordText("SweepDungeon " + TAVControl::toString()).add("dungeonID", dungeonID);
}

void TAVControlSweepDungeon::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    dungeonID = in->readInt();
}

void TAVControlSweepDungeon::execute() {
    log("TAVControlSweepDungeon::execute");
    TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    // An id that the player already counts as swept isn't appended again, so the same message
    // coming twice adds one entry, not two.
    if (player && !player->isSweepDungeon(dungeonID)) player->m_sweepDungeonList.push_back(dungeonID);
}
