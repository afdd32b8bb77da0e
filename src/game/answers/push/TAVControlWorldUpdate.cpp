/*
 * Replaces the client's picture of the world with a pushed one: own player, other players, teams,
 * map and position. parseDataBlock reads everything in one fixed order, and execute hands it to
 * CWorld in a single call before telling the rest of the game.
 */
#include "game/answers/push/TAVControlWorldUpdate.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlWorldUpdate::toString() {
    constexpr int kUpdatePlayer = 1, kUpdateMapData = 2;
    // The raw m_flag is printed beside the two named bits, so that other bits can be seen in the
    // log too.
    const std::string flags = RecordText("ControlWorldUpdate " + TAVControl::toString())
                                  .add("updatePlayer", hasFlag(kUpdatePlayer))
                                  .add("updateMapData", hasFlag(kUpdateMapData))
                                  .add("m_flag", m_flag);
    return RecordText(flags + "\n" + (myPlayer ? myPlayer->toString() : "myPlayer is NULL"))
        .add("mapPlayer", mapPlayer.size())
        .add("team", team.size())
        .add("mapID", mapID)
        .add("gx", gx)
        .add("gy", gy);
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
    engine::log("TAVControlWorldUpdate == %s", toString().c_str());
}

void TAVControlWorldUpdate::execute() {
    log("TAVControlWorldUpdate::execute");
    log("INFO:[%s]", toString().c_str());
    // The bag is installed before the world takes over the player, so that nobody meets him
    // without it.
    if (myPlayer) myPlayer->installBag();
    // The casts are needed because braces don't let an integer turn into a float by itself; 12 and
    // 7 become 12.0 and 7.0.
    CWorld::instance()->refreshWorld(mapID, myPlayer, {static_cast<float>(gx), static_cast<float>(gy)},
                                     mapInfo, mapPlayer, team);
    // Added only now, so that those who react to it find the refreshed world.
    TAVActionManager::instance()->addAction(TAVActionType::WorldUpdated);
    TutorialMgr::instance()->loadTutorialDoneData();
}
