/*
 * Walks the player to a target in stages. If the target is on this map, localFindPath() sets him
 * moving at once. Otherwise a route is requested, and the calls of jumpMapFindPath() take him from
 * map to map until isEndMap() holds and localFindPath() does the last stretch. m_mode tells these
 * two cases apart, and m_type says whether the last stretch leads to an NPC or a cell.
 * endFindPath() stops him and clears the search.
 */
#include "game/world/FindPathMgr.h"

#include "engine/util/QVMathUtil.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/player/OwnCharacter.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/net/requests/TravelRequests.h"
#include "game/world/CModelMover.h"
#include "game/world/CNPC.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/event/TAVGameEventManager.h"
#include "platform/engine/base/Log.h"

using engine::log;

FindPathMgr::FindPathMgr() = default;
FindPathMgr::~FindPathMgr() = default;

FindPathMgr* FindPathMgr::instance() {
    return OwnCharacter::part<FindPathMgr>();
}

// ---- A search

void FindPathMgr::startFindPath(int32_t mapID, const std::vector<int32_t>& npcIDs) {
    if (npcIDs.empty() || (isUnderWay() && isSameTarget(mapID, npcIDs))) return;
    // This resets the target fields, so it must run before the new target is stored.
    forgetTarget();
    m_targetMapID = mapID;
    m_targetNPCID = npcIDs.front();
    if (m_targetMapID <= 0 || m_targetNPCID <= 0) {
        TAVActionManager::instance()->showToast("没有目标地点");
        return endFindPath();
    }
    m_type = ToNPC;
    startFindPath();
}

void FindPathMgr::startFindPath(int32_t mapID, int gx, int gy) {
    // isSameTarget() is true as soon as one value matches, so another cell on the target map needs
    // this exception. With map 5, cell (10, 20) as the target, map 5, cell (11, 20) starts a new
    // search, while map 7, cell (10, 3) is ignored.
    const bool isElsewhereOnItsMap = mapID == m_targetMapID && (gx != m_targetX || gy != m_targetY);
    if (isUnderWay() && isSameTarget(mapID, gx, gy) && !isElsewhereOnItsMap) return;
    forgetTarget();
    m_targetMapID = mapID;
    m_targetX = gx;
    m_targetY = gy;
    if (mapID < 1 || gx < 0 || gy < 0) {
        TAVActionManager::instance()->showToast("错误目标");
        return endFindPath();
    }
    if (TAVMapInfo::isGuildMap(CWorld::instance()->getMapID())) {
        m_mode = AcrossMaps;
        m_afterGuildMap = {mapID, gx, gy};  // the world scene goes on when he is outside
        return TravelRequests::sendJumpOutGuildMap();
    }
    m_type = ToCell;
    startFindPath();
}

void FindPathMgr::startFindPath() {
    CPlayer* player = CWorld::instance()->getMyPlayer();
    if (!player) return;
    player->clearTargetModel();  // the collision handler only looks at a target model, if there is one
    // While the route is empty, isEndMap() is false for a search across maps, so an old route must
    // not remain while the answer is awaited.
    m_route.clear();
    TAVActionManager::instance()->addAction(TAVActionType::FindPathStarted);
    const int32_t here = TAVMapInfo::getTemplateID(CWorld::instance()->getMapID());
    if (here == m_targetMapID) {
        m_currentNPCID = m_targetNPCID;
        m_mode = OnThisMap;
        return localFindPath();
    }
    m_routeIndex = 0;
    TravelRequests::sendFindPath(here, m_targetMapID);
    m_mode = AcrossMaps;
}

bool FindPathMgr::jumpMapFindPath() {
    if (m_mode != AcrossMaps) return false;
    if (m_route.empty()) {
        endFindPath();
        return false;
    }
    // The index starts at 0 and is raised first, so entry 0 is not walked to. With the route 3, 5,
    // 9 the calls head for 5, then 9; the third finds index 3 equal to the size and starts the
    // last stretch.
    ++m_routeIndex;
    if (isEndMap()) {
        m_currentNPCID = m_targetNPCID;
        localFindPath();
        return true;
    }
    m_nextMapID = m_route[static_cast<size_t>(m_routeIndex)];
    CNPC* npc = CWorld::instance()->getJumpMapNPC(m_nextMapID);
    if (!npc) {
        log("jumpMapFindPath, jump mapID not exist: %d", m_nextMapID);
        return false;
    }
    moveToNPC(npc);
    return true;
}

void FindPathMgr::endFindPath() {
    log("寻路结束!");
    if (CPlayer* player = CWorld::instance()->getMyPlayer()) player->getMover()->cancelMove();
    TAVActionManager::instance()->addAction(TAVActionType::FindPathEnded);
    forgetTarget();
}

/// The NPC who waited for the player may walk around again, unless the two are talking.
void FindPathMgr::forgetTarget() {
    if (m_targetNPC && m_targetNPC != TAVGameEventManager::instance()->getEventNPC())
        m_targetNPC->setCanMove(true);
    resetFindPathData();
}

void FindPathMgr::resetFindPathData() {
    // Assigning a fresh object resets all fields at once. The goal after the guild's map is
    // carried over, so that starting or ending a search doesn't lose it.
    const auto afterGuildMap = m_afterGuildMap;
    *this = FindPathMgr();
    m_afterGuildMap = afterGuildMap;
}

/// False when the player has arrived or was stopped: then he may search for the same target again.
bool FindPathMgr::isUnderWay() {
    // Without a search, isEndMap() calls endFindPath(), which would stop the player and queue
    // FindPathEnded, so this test comes first.
    if (!isFindPath()) return false;
    CPlayer* player = CWorld::instance()->getMyPlayer();
    return !isEndMap() || (player && !player->getMover()->isMoveDone());
}

// ---- Its target

bool FindPathMgr::isEndMap() {
    if (m_mode == NoSearch) endFindPath();
    if (m_mode != AcrossMaps) return m_mode == OnThisMap;
    return !m_route.empty() && m_routeIndex >= static_cast<int>(m_route.size());
}

bool FindPathMgr::isSameTarget(int32_t mapID, const std::vector<int32_t>& npcIDs) const {
    return !npcIDs.empty() && mapID == m_targetMapID && npcIDs.front() == m_targetNPCID;
}

bool FindPathMgr::isSameTarget(int32_t mapID, int gx, int gy) const {
    if (m_targetMapID <= 0 || m_targetX < 0 || m_targetY < 0) return false;
    return mapID == m_targetMapID || gx == m_targetX || gy == m_targetY;
}

CNPC* FindPathMgr::getTargetNPC() const {
    return m_targetNPC;
}

// ---- On one map

void FindPathMgr::localFindPath() {
    if (m_type == ToCell) return moveToPosition(m_targetX, m_targetY);
    const std::vector<CNPC*> npcs = CWorld::instance()->getNPCList(m_currentNPCID);
    if (npcs.empty()) return endFindPath();
    CNPC* npc = searchMinDistanceNPC(npcs);
    // Null when none of them is visible. Then one is picked at random and shown, so that the
    // player has somebody to walk to.
    if (!npc) {
        npc = npcs[static_cast<size_t>(QVMathUtil::getRandomByRange(0, static_cast<int>(npcs.size())))];
        npc->setVisibleStatus(CNPC::Visible);
    }
    moveToNPC(npc);
}

CNPC* FindPathMgr::searchMinDistanceNPC(const std::vector<CNPC*>& list) const {
    CPlayer* player = CWorld::instance()->getMyPlayer();
    if (!player) return nullptr;
    const CModelMover::Cell own = player->getMover()->getCell();
    CNPC* nearest = nullptr;
    int shortest = 0;
    for (CNPC* npc : list) {
        if (!npc->isVisible()) continue;
        const int dx = npc->getSourceX() - own.x;
        const int dy = npc->getSourceY() - own.y;
        // The squared distance is enough to compare: 3 columns and 4 rows away gives 25. On a tie,
        // the NPC who is earlier in the list stays.
        const int distance = dx * dx + dy * dy;
        if (nearest && distance >= shortest) continue;
        nearest = npc;
        shortest = distance;
    }
    return nearest;
}

void FindPathMgr::moveToNPC(CNPC* npc) {
    m_targetNPC = npc;
    m_currentNPCID = npc->getNPCID();
    // He is halted before his cell is read, or he could leave the cell that the player heads for.
    // forgetTarget() lets him go again.
    npc->setCanMove(false);
    const CModelMover::Cell cell = npc->getMover()->getCell();
    moveToPosition(cell.x, cell.y);
}

void FindPathMgr::moveToPosition(int gx, int gy) {
    CPlayer* player = CWorld::instance()->getMyPlayer();
    if (!player) return;
    CModelMover* mover = player->getMover();
    if (!mover->initMove(gx, gy)) return log("moveToPosition, dirList is null");
    mover->changeDirection(mover->getMoveList().back());
}
