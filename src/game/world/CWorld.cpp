#include "game/world/CWorld.h"

#include "engine/util/NotBuilt.h"
#include "game/data/TAVAttrID.h"
#include "game/data/TAVMapInfo.h"
#include "game/data/TAVMapPlayer.h"
#include "game/data/TAVPlayer.h"
#include "game/data/TAVTeam.h"
#include "platform/engine/base/Log.h"

CWorld::CWorld() = default;
CWorld::~CWorld() = default;

CWorld* CWorld::instance() {
    static auto* world = new CWorld;  // never destroyed: connectors ask it until the process is gone
    return world;
}

void CWorld::refreshWorld(int64_t mapId, TAVPlayer* player, const engine::Point& cell, TAVMapInfo* mapInfo,
                          const std::vector<engine::Ref<TAVMapPlayer>>& /*players*/,
                          const std::vector<engine::Ref<TAVTeam>>& /*teams*/) {
    engine::log("Refresh World is called. pos=%f,%f", cell.x, cell.y);
    if (mapId != m_mapId) {
        m_mapId = mapId;
        cleanWorld(true);
    }
    setTAVMapInfo(mapInfo);
    if (player) {
        m_player = player;
        m_activePID = player->m_id;
    }
    if (!m_player) return;
    m_player->set(TAVAttrID::GridX, static_cast<int32_t>(cell.x));
    m_player->set(TAVAttrID::GridY, static_cast<int32_t>(cell.y));
}

void CWorld::cleanWorld(bool keepPlayer) {
    if (keepPlayer) return;
    m_player = nullptr;
    m_activePID = 0;
}

void CWorld::setTAVMapInfo(TAVMapInfo* mapInfo) {
    m_mapInfo = mapInfo;
}

QVGameMap* CWorld::getGameMap() {
    notBuilt("CWorld::getGameMap");
    return nullptr;
}

TAVBag* CWorld::getMyPlayerBag() const {
    return m_player ? m_player->getBag() : nullptr;
}

int32_t CWorld::getMyModelID() const {
    return m_player ? m_player->m_id : -1;
}

void CWorld::getMyPlayerJobSex(int& job, int& sex) const {
    if (!m_player) return;
    job = m_player->getJob();
    sex = m_player->getSex();
}
