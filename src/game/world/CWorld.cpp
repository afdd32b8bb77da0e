#include "game/world/CWorld.h"

#include "engine/util/NotBuilt.h"

CWorld* CWorld::instance() {
    static CWorld world;
    return &world;
}

void CWorld::cleanWorld(bool /*keepPlayer*/) {
    notBuilt("CWorld::cleanWorld");
}

QVGameMap* CWorld::getGameMap() {
    notBuilt("CWorld::getGameMap");
    return nullptr;
}

int64_t CWorld::getMapID() {
    notBuilt("CWorld::getMapID");
    return 0;
}

TAVPlayer* CWorld::getMyPlayerData() {
    notBuilt("CWorld::getMyPlayerData");
    return nullptr;
}

int32_t CWorld::getMyModelID() {
    notBuilt("CWorld::getMyModelID");
    return -1;
}

int32_t CWorld::getActivePID() {
    notBuilt("CWorld::getActivePID");
    return 0;
}

void CWorld::getMyPlayerJobSex(int& /*job*/, int& /*sex*/) {
    notBuilt("CWorld::getMyPlayerJobSex");
}
