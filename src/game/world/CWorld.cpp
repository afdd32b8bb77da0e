#include "game/world/CWorld.h"

#include "engine/util/NotBuilt.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/social/TAVTeam.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVDungeon.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/data/world/TAVMapPlayer.h"
#include "game/data/world/TAVPlayerDungeon.h"
#include "game/world/CPlayer.h"
#include "game/world/QVMapRenderNode.h"
#include "game/world/TAVPlayerCollisionHandler.h"
#include "game/world/TAVPlayerMoveController.h"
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

CModel* CWorld::getModel(int64_t /*id*/) {
    notBuilt("CWorld::getModel");
    return nullptr;
}

CPlayer* CWorld::getMyPlayer() {
    notBuilt("CWorld::getMyPlayer");
    return nullptr;
}

std::vector<CModel*> CWorld::getMapPlayerList() {
    notBuilt("CWorld::getMapPlayerList");
    return {};
}

CModel* CWorld::addMapPlayer(TAVMapPlayer* /*player*/) {
    notBuilt("CWorld::addMapPlayer");
    return nullptr;
}

void CWorld::removePlayer(int64_t /*id*/, bool /*release*/) {
    notBuilt("CWorld::removePlayer");
}

void CWorld::addPetToAllModel(TAVPet* /*pet*/, TAVModel* /*owner*/) {
    notBuilt("CWorld::addPetToAllModel");
}

void CWorld::removePetFromAllModel(int32_t /*petID*/) {
    notBuilt("CWorld::removePetFromAllModel");
}

void CWorld::refreshCPetModel(int32_t /*petID*/, TAVPet* /*pet*/) {
    notBuilt("CWorld::refreshCPetModel");
}

void CWorld::addHelperToAllModel(TAVHelper* /*helper*/, CModel* /*owner*/) {
    notBuilt("CWorld::addHelperToAllModel");
}

void CWorld::removeHelperFromAllModel(int32_t /*helperID*/, int64_t /*ownerID*/) {
    notBuilt("CWorld::removeHelperFromAllModel");
}

void CWorld::resetAllModelQueue() {
    notBuilt("CWorld::resetAllModelQueue");
}

void CWorld::setLoginRewardInfo(const std::vector<int8_t>& days, int8_t month) {
    m_loginRewardDays = days;
    m_loginRewardMonth = month;
}

TAVPet* CWorld::getMyPet(int32_t petID) const {
    return m_player ? m_player->getPet(petID) : nullptr;
}

int32_t CWorld::getplayerDungeonLevel(int32_t dungeonID) const {
    const TAVPlayerDungeon* progress = m_player ? m_player->getPlayerDungeon(dungeonID) : nullptr;
    return progress ? progress->m_level : -1;
}

bool CWorld::canGetDungeonReward(int32_t dungeonID) const {
    const TAVPlayerDungeon* progress = m_player ? m_player->getPlayerDungeon(dungeonID) : nullptr;
    const engine::Ref<TAVDungeon> dungeon = CGameData::instance()->getDungeon(dungeonID);
    return progress && dungeon && !progress->m_hasGetReward && progress->m_level == dungeon->maxLevel;
}

bool CWorld::needShowDungeonReward(const TAVPlayerDungeon* dungeon, int32_t oldLevel) const {
    if (!dungeon) return false;
    if (dungeon->m_level == oldLevel) {
        engine::log("needShowDungeonReward oldDungeon->m_level == newDungeon->m_level!!");
        return false;
    }
    return canGetDungeonReward(dungeon->m_dungeonId);
}

void CWorld::setExtDungeonChallengeCount(int32_t dungeonID, int32_t count) {
    TAVPlayerDungeon* progress = m_player ? m_player->getPlayerDungeon(dungeonID) : nullptr;
    if (progress) progress->m_extChallengeCount = static_cast<int8_t>(count);
}

void CWorld::initMap() {
    notBuilt("CWorld::initMap");
}

void CWorld::initMap(int32_t /*templateID*/) {
    notBuilt("CWorld::initMap");
}

void CWorld::initCamera() {
    notBuilt("CWorld::initCamera");
}

std::string CWorld::getMapName() {
    notBuilt("CWorld::getMapName");
    return {};
}

bool CWorld::isBlock(int /*gx*/, int /*gy*/) {
    notBuilt("CWorld::isBlock");
    return false;
}

void CWorld::update(float /*seconds*/) {
    notBuilt("CWorld::update");
}

void CWorld::onMapTouch(float /*x*/, float /*y*/) {
    notBuilt("CWorld::onMapTouch");
}

void CWorld::addModel(CModel* /*model*/) {
    notBuilt("CWorld::addModel");
}

void CWorld::addMyPlayer() {
    notBuilt("CWorld::addMyPlayer");
}

CModel* CWorld::getBattlePetModel(CModel* /*owner*/) {
    notBuilt("CWorld::getBattlePetModel");
    return nullptr;
}

std::vector<CNPC*> CWorld::getNPCList() {
    notBuilt("CWorld::getNPCList");
    return {};
}

std::vector<CNPC*> CWorld::getNPCList(int32_t /*npcID*/) {
    notBuilt("CWorld::getNPCList");
    return {};
}

std::vector<CNPC*> CWorld::getNPCListByType(int8_t /*npcType*/) {
    notBuilt("CWorld::getNPCListByType");
    return {};
}

void CWorld::getNearbyNPCList(std::vector<CNPC*>& /*list*/) {
    notBuilt("CWorld::getNearbyNPCList");
}

CNPC* CWorld::getJumpMapNPC(int32_t /*mapID*/) {
    notBuilt("CWorld::getJumpMapNPC");
    return nullptr;
}

std::vector<CModel*> CWorld::getNearbyModel() {
    notBuilt("CWorld::getNearbyModel");
    return {};
}

std::vector<CModel*> CWorld::getModelInRange(int /*gx*/, int /*gy*/, int /*range*/, int8_t /*type*/) {
    notBuilt("CWorld::getModelInRange");
    return {};
}

std::vector<CModel*> CWorld::getModelInRange(CModel* /*model*/, int /*range*/, int8_t /*type*/) {
    notBuilt("CWorld::getModelInRange");
    return {};
}

CModel* CWorld::getModelByWorldPosition(float /*x*/, float /*y*/) {
    notBuilt("CWorld::getModelByWorldPosition");
    return nullptr;
}

int32_t CWorld::getPlayerMode() {
    notBuilt("CWorld::getPlayerMode");
    return 0;
}

TAVPet* CWorld::getMainPetData() {
    notBuilt("CWorld::getMainPetData");
    return nullptr;
}

int32_t CWorld::getMainBattlePetID() {
    notBuilt("CWorld::getMainBattlePetID");
    return 0;
}

int32_t CWorld::getAttrType(bool /*ofPlayer*/, int32_t /*attrID*/) {
    notBuilt("CWorld::getAttrType");
    return 0;
}

int32_t CWorld::getAttackHit(bool /*ofPlayer*/) {
    notBuilt("CWorld::getAttackHit");
    return 0;
}

void CWorld::getActiveSkillOrder(bool /*ofPlayer*/, std::vector<int32_t>& /*skills*/) {
    notBuilt("CWorld::getActiveSkillOrder");
}

void CWorld::toMonsterBattle(int32_t /*group*/, int32_t /*npcIndex*/) {
    notBuilt("CWorld::toMonsterBattle");
}

void CWorld::battleEventEnded(bool /*hasWon*/) {
    notBuilt("CWorld::battleEventEnded");
}

void CWorld::jumpMap(int32_t /*mapID*/, int /*gx*/, int /*gy*/, int8_t /*kind*/) {
    notBuilt("CWorld::jumpMap");
}

void CWorld::localJumpMap(int32_t /*mapID*/, int /*gx*/, int /*gy*/) {
    notBuilt("CWorld::localJumpMap");
}

int32_t CWorld::getCurDungeonID() {
    notBuilt("CWorld::getCurDungeonID");
    return 0;
}

engine::Ref<TAVDungeon> CWorld::getCurDungeon() {
    notBuilt("CWorld::getCurDungeon");
    return {};
}

int32_t CWorld::getMyPlayerDungeonChallengeCount(int32_t /*dungeonID*/) {
    notBuilt("CWorld::getMyPlayerDungeonChallengeCount");
    return 0;
}

int32_t CWorld::getExtDungeonChallengeCount(int32_t /*dungeonID*/) {
    notBuilt("CWorld::getExtDungeonChallengeCount");
    return 0;
}

bool CWorld::isDungeonLevelComplete(int8_t /*level*/, int32_t /*dungeonID*/) {
    notBuilt("CWorld::isDungeonLevelComplete");
    return false;
}

bool CWorld::isDungeonLevelCompleteInCurMap() {
    notBuilt("CWorld::isDungeonLevelCompleteInCurMap");
    return false;
}

void CWorld::getDisplayDungeonList(std::vector<engine::Ref<TAVDungeon>>& /*list*/) {
    notBuilt("CWorld::getDisplayDungeonList");
}

void CWorld::getScheduleDungeonList(std::vector<engine::Ref<TAVDungeon>>& /*list*/) {
    notBuilt("CWorld::getScheduleDungeonList");
}

std::string CWorld::toString() {
    notBuilt("CWorld::toString");
    return {};
}

std::string CWorld::infoMyPlayer() {
    notBuilt("CWorld::infoMyPlayer");
    return {};
}

std::string CWorld::infoMapPlayers() {
    notBuilt("CWorld::infoMapPlayers");
    return {};
}

std::string CWorld::infoNPC() {
    notBuilt("CWorld::infoNPC");
    return {};
}
