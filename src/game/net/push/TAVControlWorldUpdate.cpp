/*
 * Takes in a fresh picture of the world around the player. parseDataBlock reads the player, the
 * lists of map players and team, the map and the position; execute hands them to CWorld, then adds
 * an action that tells of the update and loads the tutorial data.
 */
#include "game/net/push/TAVControlWorldUpdate.h"

#include "engine/util/QVDataBlock.h"
#include "game/TAVActionManager.h"
#include "game/TAVActionType.h"
#include "game/tutorial/TutorialMgr.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlWorldUpdate::toString() {
    // The two flags are named for the log text only; execute doesn't choose its steps by them.
    constexpr int kUpdatePlayer = 1, kUpdateMapData = 2;
    return "ControlWorldUpdate " + TAVControl::toString() +
           engine::formatted(" updatePlayer=%d updateMapData=%d m_flag=%d\n", hasFlag(kUpdatePlayer),
                             hasFlag(kUpdateMapData), m_flag) +
           (myPlayer ? myPlayer->toString() : "myPlayer is NULL") +
           engine::formatted(" mapPlayer=%zu team=%zu mapID=%lld gx=%d gy=%d", mapPlayer.size(), team.size(),
                             static_cast<long long>(mapID), gx, gy);
}

void TAVControlWorldUpdate::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    m_flag = in->readInt();
    myPlayer = in->readObject<TAVPlayer>();
    mapPlayer = in->readObjectList<TAVMapPlayer>();
    team = in->readObjectList<TAVTeam>();
    mapInfo = in->readObject<TAVMapInfo>();
    mapID = in->readLong();
    gx = in->readByte();
    gy = in->readByte();
}

void TAVControlWorldUpdate::execute() {
    log("TAVControlWorldUpdate::execute");
    log("INFO:[%s]", toString().c_str());
    // The message may come without a player, and refreshWorld is called even then, with a null
    // one. When there is a player, his bag is installed before the world gets him.
    if (myPlayer) myPlayer->installBag();
    CWorld::instance()->refreshWorld(mapID, myPlayer, {static_cast<float>(gx), static_cast<float>(gy)},
                                     mapInfo, mapPlayer, team);
    // Added after refreshWorld, so that whoever handles the action finds the world already
    // refreshed.
    TAVActionManager::instance()->addAction(TAVActionType::WorldUpdated);
    TutorialMgr::instance()->loadTutorialDoneData();
}
