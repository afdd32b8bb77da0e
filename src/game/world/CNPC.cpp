/*
 * Runs an NPC frame by frame: his sleep after a fight, his strolls around his home cell, and the
 * rules that show or hide him. His ID must be set before initNPCData, which finds the record that
 * names, events, ranges and view type are read from; without a record the getters fall back to
 * fixed values. m_visibleStatus is shared by the sleep timer and the visibility rules, so update
 * runs the timer first and lets the rules have the last word in the frame.
 */
#include "game/world/CNPC.h"

#include <cstdlib>

#include "game/data/config/TAVConfig.h"
#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/world/CModelMover.h"
#include "game/world/CWorld.h"
#include "game/world/event/node/QVJumpMapEvent.h"
#include "game/world/event/node/QVMissionEvent.h"
#include "game/world/figure/QVPlayerSprite.h"
#include "game/world/mission/TAVMissionManager.h"
#include "game/world/npc/QVNPCData.h"
#include "game/world/npc/QVNPCManager.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/Director.h"

namespace {

// Seconds
constexpr double kShortestSleep = 40;
constexpr double kLongestSleep = 50;
constexpr double kLongestRest = 3;
constexpr double kShortestRest = 1;  // a shorter rest becomes 0

constexpr float kNameAboveHead = 5;

/// The NPCs that fight for each of the two guilds.
bool belongsToFirstGuild(int32_t npcID) {
    // Both ends count: 9001 and 9007 belong to the guild, 9008 does not.
    return npcID >= 9001 && npcID <= 9007;
}
bool belongsToSecondGuild(int32_t npcID) {
    return npcID >= 9051 && npcID <= 9057;
}

/// `to` itself is never the result.
double randomBetween(double from, double to) {
    return from + (to - from) * drand48();
}

float frameTime() {
    return engine::Director::instance()->frameTime();
}

}  // namespace

CNPC::CNPC() = default;
CNPC::~CNPC() = default;

// ---- Values from the map's file

void CNPC::setSourcePosition(int gx, int gy) {
    m_sourceX = gx;
    m_sourceY = gy;
}

void CNPC::initNPCData() {
    // This comes before the getRootEvent calls below, because they read the event from m_npcData.
    m_npcData = QVNPCManager::instance()->getNPCData(m_npcID);
    // Without a record he gets no new sprite, and m_missionIDs keeps what it held.
    if (!m_npcData) return engine::log("CNPC::initData, npcData not found, npcID:%i", m_npcID);
    setSpriteByNPCIcon(m_npcData->getIcon());
    m_missionIDs.clear();
    if (!getRootEvent()) return;
    // The cast is to a reference, so an event listed as Mission that is not a QVMissionEvent
    // throws instead of giving null.
    for (const QVGameEvent* event : getRootEvent()->getEventsOfType(QVGameEvent::Mission))
        m_missionIDs.push_back(dynamic_cast<const QVMissionEvent&>(*event).getMissionID());
}

// ---- Who he is

std::string CNPC::getName() {
    return m_npcData ? m_npcData->getName() : "npc_" + std::to_string(m_npcID);
}

std::string CNPC::getNPCName() {
    if (!m_npcData) return "null";
    return TAVConfig::isDebug ? m_npcData->getName() + " " + std::to_string(m_npcID) : m_npcData->getName();
}

int CNPC::getNPCType() {
    return m_npcData ? m_npcData->getNpcType() : -1;
}

bool CNPC::isShop() {
    return getRootEvent() && getRootEvent()->hasShopEvent();
}

int32_t CNPC::getNPCIconID() {
    return m_npcData ? m_npcData->getIcon() : 0;
}

int CNPC::isSideNPCInGuildBattle() {
    const TAVMyGuildData* guild = getFightingGuild();
    if (!guild) return NoFight;
    const TAVGTerritory& fight = *CWorld::instance()->getTAVMapInfo()->guildBattleData;
    // Say the player's guild is guildID1: NPC 9003 is on his own side and 9053 on the other. An ID
    // outside both ranges also counts as the other side.
    const bool isOwn = (guild->id == fight.guildID1 && belongsToFirstGuild(m_npcID)) ||
                       (guild->id == fight.guildID2 && belongsToSecondGuild(m_npcID));
    return isOwn ? OwnSide : OtherSide;
}

// ---- His story, and what it leads to

QVGameEvent* CNPC::getRootEvent() {
    return m_npcData ? m_npcData->getGameEvent() : nullptr;
}

std::vector<QVJumpMapEvent*> CNPC::getJumpMapEventList() {
    std::vector<QVJumpMapEvent*> ways;
    if (!getRootEvent()) return ways;
    for (QVGameEvent* event : getRootEvent()->getEventsOfType(QVGameEvent::JumpMap))
        ways.push_back(dynamic_cast<QVJumpMapEvent*>(event));
    return ways;
}

QVJumpMapEvent* CNPC::getJumpMapEvent(int32_t mapID) {
    // The list is built anew on each call, and hasJumpMapEvent comes through here too.
    for (QVJumpMapEvent* way : getJumpMapEventList()) {
        if (way->getMapID() == mapID) return way;
    }
    return nullptr;
}

// ---- Where he is, and whether he shows

int32_t CNPC::get(int32_t attrID) {
    // The grid cell lives in this class, so both attributes are caught here and in set; the rest
    // goes to CModel. This is the current cell, not his home.
    if (attrID == TAVAttrID::GridX) return m_gx;
    if (attrID == TAVAttrID::GridY) return m_gy;
    return CModel::get(attrID);
}

void CNPC::set(int32_t attrID, int32_t value) {
    if (attrID == TAVAttrID::GridX)
        m_gx = value;
    else if (attrID == TAVAttrID::GridY)
        m_gy = value;
    else
        CModel::set(attrID, value);
}

void CNPC::setCanMove(bool can) {
    m_canMove = can;
    // Allowing him to move starts nothing by itself; updateRandomMove picks the next walk in a
    // later frame.
    if (!can) getMover()->cancelMove();
}

void CNPC::setVisibleStatus(NPCVisibleStatus status) {
    m_visibleStatus = status;
    // Each call with Asleep draws a new time, so a repeated call starts the sleep over. The other
    // states leave m_sleepTime alone, as it is read only while he is asleep.
    if (status == Asleep) m_sleepTime = static_cast<float>(randomBetween(kShortestSleep, kLongestSleep));
}

void CNPC::update() {
    CModel::update();
    // The order matters: if he wakes here but a rule below wants him gone, he is hidden again
    // within the same frame.
    updateSleepTime();
    updateRandomMove();
    updateVisibility();
}

void CNPC::updateSleepTime() {
    if (m_visibleStatus != Asleep) return;
    m_sleepTime -= frameTime();
    if (m_sleepTime <= 0) setVisibleStatus(Visible);
}

void CNPC::updateRandomMove() {
    const bool hasRange = m_npcData && (m_npcData->getRangeX() != 0 || m_npcData->getRangeY() != 0);
    if (!m_canMove || !hasRange) return;
    // This first wait is never refilled, so it holds him back only once.
    if (m_timeToFirstMove > 0) {
        m_timeToFirstMove -= frameTime();
        return;
    }
    // The rest counts down only while he stands still, so the length of a walk does not eat into
    // it.
    if (!getMover()->isMoveDone()) return;
    m_timeToNextMove -= frameTime();
    if (m_timeToNextMove > 0) return;

    const double pause = randomBetween(0, kLongestRest);
    // A draw of 2.4 gives a rest of 2.4 seconds, while 0.7 becomes 0 and lets him set off again in
    // the next frame he is idle. About a third of the draws end up as 0.
    m_timeToNextMove = pause < kShortestRest ? 0 : static_cast<float>(pause);
    const auto somewhereNear = [](int home, int range) {
        // The cast cuts toward zero. With home 20 and range 3, a draw of 2.9 gives 22 and -2.9
        // gives 18, while anything between -1 and 1 gives 20.
        return home + static_cast<int>(randomBetween(-range, range));
    };
    // The goal is measured from his home and not from where he stands, so he can't drift away over
    // many walks.
    const int gx = somewhereNear(m_sourceX, m_npcData->getRangeX());
    const int gy = somewhereNear(m_sourceY, m_npcData->getRangeY());
    // A blocked cell means no walk this time. The new rest is already set, so the next try waits
    // for it.
    if (!CWorld::instance()->isBlock(gx, gy)) getMover()->initMove(gx, gy);
}

/// The first rule that applies to him decides.
void CNPC::updateVisibility() {
    // The two calls set the status themselves and return true when they have decided, which keeps
    // the view type from overruling them. With any other view type the status stays as it is.
    if (!m_npcData || updateVisibilityInDungeon() || updateVisibilityInGuildBattle()) return;
    if (m_npcData->getViewType() == QVNPCData::AlwaysHidden)
        setVisibleStatus(Hidden);
    else if (m_npcData->getViewType() == QVNPCData::ByMissions)
        updateVisibilityByCondition();
}

bool CNPC::updateVisibilityInDungeon() {
    CWorld* world = CWorld::instance();
    if (!TAVMapInfo::isDungeonMap(world->getMapID())) return false;
    const bool isLevelComplete = world->isDungeonLevelCompleteInCurMap();
    // Transport NPCs work the other way round from dungeon NPCs: they appear once the level is
    // complete, when the others disappear.
    if (isTransport()) {
        setVisibleStatus(isLevelComplete ? Visible : Hidden);
        return true;
    }
    // Other types are left to the rules that follow, even in a dungeon.
    if (getNPCType() != Dungeon) return false;
    const TAVMapInfo* map = world->getTAVMapInfo();
    showUnless(isLevelComplete || (map && map->isHiddenNPC(m_npcIndex)), m_npcIndex);
    return true;
}

bool CNPC::updateVisibilityInGuildBattle() {
    const CWorld* world = CWorld::instance();
    if (!TAVMapInfo::isTerritoryMap(world->getMapID())) return false;
    const TAVMapInfo* map = world->getTAVMapInfo();
    // Here his NPC ID is his number in battles; in a dungeon it is his index on the map. Without
    // map info he is not treated as gone.
    showUnless(map && !map->isShowNPCInGTerritory(m_npcID), m_npcID);
    return true;
}

/// `battleIndex` is his number in battles. When the last battle was with him, he may still be asleep.
void CNPC::showUnless(bool isGone, int32_t battleIndex) {
    if (isGone)
        setVisibleStatus(Hidden);
    else if (battleIndex != CWorld::instance()->getLastBattleNPCIndex())
        setVisibleStatus(Visible);
}

void CNPC::updateVisibilityByCondition() {
    TAVMissionManager* missions = TAVMissionManager::instance();
    // Both conditions must hold; one that fails is enough to hide him.
    const bool isThere =
        missions->checkCondition(m_npcData->getReqMissionID1(), m_npcData->getReqMissionCondition1()) &&
        missions->checkCondition(m_npcData->getReqMissionID2(), m_npcData->getReqMissionCondition2());
    if (!isThere)
        setVisibleStatus(Hidden);
    else if (m_visibleStatus != Asleep)
        setVisibleStatus(Visible);
}

// ---- How he looks

engine::Point CNPC::getReferencePoint() {
    // The base call is made for what it leaves in m_referencePoint; its return value is dropped.
    // The flag then keeps later calls from working the point out again.
    if (!m_hasReferencePoint) CModel::getReferencePoint();
    m_hasReferencePoint = true;
    return m_referencePoint;
}

engine::Node* CNPC::makeInfoNode() {
    // With a sprite 80 high the name sits at 85; without a sprite the height is 0.
    const float height = m_sprite ? m_sprite->getBoundingBox().size.height + kNameAboveHead : 0;
    engine::Node* node = m_nameLabel.makeInfoNode(getNPCName(), height);
    if (isSideNPCInGuildBattle() == OtherSide) m_nameLabel.showEnemy();
    return node;
}

std::string CNPC::toString() {
    // The numbers after "gx, gy" are his home cell, not the cell he stands on.
    return "id=" + std::to_string(m_npcID) + " name=" + getName() + " gx, gy=" + std::to_string(m_sourceX) +
           "," + std::to_string(m_sourceY);
}
