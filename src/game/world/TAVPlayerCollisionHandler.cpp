/*
 * Checks in each update whether the own player shares a grid with somebody who matters, and starts
 * the event, the jump or the attack that follows. A target chosen by the player takes precedence
 * over everybody else; without one, NPCs are checked first and enemies after them. The last NPC,
 * the last enemy and the wait time are kept between frames so that standing still doesn't set off
 * the same thing again and again.
 */
#include "game/world/TAVPlayerCollisionHandler.h"

#include "game/data/world/TAVMapInfo.h"
#include "game/net/requests/BattleRequests.h"
#include "game/world/CMapPlayer.h"
#include "game/world/CNPC.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/FindPathMgr.h"
#include "game/world/event/TAVGameEventManager.h"
#include "game/world/event/node/QVJumpMapEvent.h"
#include "game/world/npc/QVNPCData.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/Director.h"

using engine::log;

namespace {

constexpr float kPauseBetweenAttacks = 3;
constexpr int kNobody = -1;

CPlayer* ownPlayer() {
    return CWorld::instance()->getMyPlayer();
}

}  // namespace

void TAVPlayerCollisionHandler::update() {
    CPlayer* player = ownPlayer();
    // A team member starts nothing himself, and his wait time doesn't run down either.
    if (!player || player->isTeamMember()) return;
    updateWaitTime();
    // While there is a target, the player passes other NPCs and enemies without touching them.
    if (CModel* target = player->getTargetModel()) return updateCollisionWithTarget(target);
    updateCollisionWithAllNPC();
    updateCollisionWithAllPlayer();
}

void TAVPlayerCollisionHandler::setLastNPC(CNPC* npc) {
    m_lastNPC = npc;
}

void TAVPlayerCollisionHandler::forgetLastTouched() {
    m_lastNPC = nullptr;
    m_lastMapPlayer = nullptr;
    m_waitTime = 0;
}

void TAVPlayerCollisionHandler::updateWaitTime() {
    // May end slightly below zero, so the checks ask for <= 0 and not for 0.
    if (m_waitTime > 0) m_waitTime -= engine::Director::instance()->frameTime();
}

void TAVPlayerCollisionHandler::updateCollisionWithTarget(CModel* target) {
    // Does nothing unless the target is an enemy player, so NPCs can be passed in as well.
    handleGuildBattle(target);
    auto* npc = dynamic_cast<CNPC*>(target);
    // The trigger type isn't asked here: an NPC who waits for a tap begins only on this path, as
    // the target.
    if (npc && npc != m_lastNPC && npc->isVisible() && ownPlayer()->isCollideGridWith(npc)) touch(npc);
}

// ---- NPCs

void TAVPlayerCollisionHandler::updateCollisionWithAllNPC() {
    if (FindPathMgr::instance()->isFindPath()) return updateCollsionWithFindPathModeNPC();
    for (CNPC* npc : CWorld::instance()->getNPCList()) {
        // Stops at the first NPC touched, so one frame triggers one event at most and the list
        // isn't walked on after it.
        if (updateCollisionWithNPC(npc)) return;
    }
}

bool TAVPlayerCollisionHandler::updateCollisionWithNPC(CNPC* npc) {
    if (npc == m_lastNPC || !npc->isVisible()) return false;
    const QVNPCData* data = npc->getNPCData();
    // An NPC without data is treated like one who waits for a tap.
    const bool waitsForTap = !data || data->getTriggerType() == QVNPCData::WhenTapped;
    if (waitsForTap || !ownPlayer()->isCollideGridWith(npc)) return false;
    touch(npc);
    return true;
}

void TAVPlayerCollisionHandler::updateCollsionWithFindPathModeNPC() {
    FindPathMgr* finder = FindPathMgr::instance();
    const engine::Ref<CNPC> npc = finder->getTargetNPC();
    // Only the NPC whom the search is heading for counts; the others on the way are ignored until
    // it ends.
    if (!npc || npc->getNPCID() != finder->getCurrentNPCID() || !ownPlayer()->isCollideGridWith(npc)) return;
    log("collide with NPC !!!!!!!!!!!");
    if (finder->isEndMap()) {
        // The search stays active while he is invisible, so the check is repeated in the next
        // frame.
        if (!npc->isVisible()) return;
        touch(npc);
        return finder->endFindPath();
    }
    const QVJumpMapEvent* way = npc->getJumpMapEvent(finder->getNextMapID());
    if (!way) return log("checkFindPathModeNPCEvent, not endMap, event is null");
    CWorld::instance()->jumpMap(way->getMapID(), way->getGX(), way->getGY(),
                                static_cast<int8_t>(way->getJumpType()));
    // With -1 as the current NPC, the comparison above fails in the following frames, even though
    // the player still stands on the same grid.
    finder->setCurrentNPCID(kNobody);  // one jump is enough
}

void TAVPlayerCollisionHandler::touch(CNPC* npc) {
    // Remembered before the event runs, so that a setLastNPC() or forgetLastTouched() made during
    // the event isn't overwritten.
    m_lastNPC = npc;
    onCollide(npc);
}

void TAVPlayerCollisionHandler::onCollide(CNPC* npc) {
    // NPCs of the own side in a guild battle are remembered as touched but trigger nothing.
    if (!npc->isVisible() || npc->isSideNPCInGuildBattle() == CNPC::OwnSide) return;
    TAVGameEventManager::instance()->triggerEvent(npc);
    log("Collide with NPC! %s, %llu", npc->getName().c_str(),
        static_cast<unsigned long long>(npc->getFullModelID()));
}

// ---- Players, in a fight for a territory

void TAVPlayerCollisionHandler::updateCollisionWithAllPlayer() {
    const CWorld* world = CWorld::instance();
    if (!world->getTAVMapInfo() || !TAVMapInfo::isTerritoryMap(world->getMapID())) return;
    // Once the pause is over, the same enemy may be attacked again.
    if (m_waitTime <= 0) m_lastMapPlayer = nullptr;
    for (CModel* player : CWorld::instance()->getMapPlayerList())
        if (player->isVisible()) handleGuildBattle(player);
}

void TAVPlayerCollisionHandler::handleGuildBattle(CModel* model) {
    auto* player = dynamic_cast<CMapPlayer*>(model);
    // The cast gives null for a model that isn't a map player. Then isEnemy is false, and the
    // return below comes before the pointer is used.
    const bool isEnemy = player && player->isSidePlayerInGuildBattle() == CMapPlayer::OtherSide;
    const bool isTurn = m_waitTime <= 0 && player != m_lastMapPlayer;
    if (!isEnemy || !isTurn || !ownPlayer()->isCollideGridWith(player)) return;
    m_lastMapPlayer = player;
    BattleRequests::sendBattleStartPvP(static_cast<int32_t>(player->getModelID()));
    // Holds back attacks on everybody, not just on this enemy: after one at second 10, the next
    // can come at about second 13.
    m_waitTime = kPauseBetweenAttacks;
}
