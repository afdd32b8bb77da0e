/*
 * Holds one table of models by id and keeps the drawing, the follow queues and the event system in
 * step with it. Server data enters through refreshWorld, which rebuilds the map if needed, places
 * the own player first, then the others with their pets and helpers, and builds the queues once
 * everybody is there. Models enter through showModel and leave through takeModelOff. State that
 * belongs to the character is reached through own(), while the table and the map node live in
 * CWorld itself. A fight raises isBattleAwaited in toMonsterBattle, and battleStarted,
 * battleNotStarted or a change of map lowers it again.
 */
#include "game/world/CWorld.h"

#include <algorithm>

#include "engine/graphics/QVCamera.h"
#include "engine/map/QVPathFinder.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/item/TAVBag.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/AttackType.h"
#include "game/data/player/OwnCharacter.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/social/TAVTeam.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVDungeon.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/data/world/TAVPlayerDungeon.h"
#include "game/net/TAVNetwork.h"
#include "game/net/TAVSyncManager.h"
#include "game/net/requests/BattleRequests.h"
#include "game/world/CHelper.h"
#include "game/world/CMapPlayer.h"
#include "game/world/CModelMover.h"
#include "game/world/CModelQueue.h"
#include "game/world/CModelQueueMgr.h"
#include "game/world/CNPC.h"
#include "game/world/CPet.h"
#include "game/world/CPlayer.h"
#include "game/world/FindPathMgr.h"
#include "game/world/QVMapRenderNode.h"
#include "game/world/ShowPlayerNameMgr.h"
#include "game/world/TAVJumpMapAction.h"
#include "game/world/TAVMapPlayerLayer.h"
#include "game/world/TAVNotificationMgr.h"
#include "game/world/TAVPlayerCollisionHandler.h"
#include "game/world/TAVPlayerMoveController.h"
#include "game/world/TeamManager.h"
#include "game/world/event/TAVGameEventManager.h"
#include "game/world/event/node/QVBattleEvent.h"
#include "game/world/figure/QVPlayerSprite.h"
#include "game/world/mission/TAVMissionManager.h"
#include "game/world/npc/QVNPCIconManager.h"
#include "game/world/npc/QVNPCManager.h"
#include "game/world/sound/TAVMusicMgr.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/Director.h"

using engine::log;
using engine::Ref;

namespace {

constexpr int32_t kGroupThatKeepsItsNPC = 1010;  // its NPC doesn't fall asleep after a fight
// Counted along each axis, so the nearby area is a square of 21 by 21 cells with the player in the
// middle.
constexpr int kNearby = 10;

/// "NPCs size=2", and a line for each of them.
template <class Listed>
std::string listed(const std::string& title, const std::vector<Listed*>& all) {
    // An empty list gives just "NPCs size=0". There is no line break at the end, so callers put
    // their own between two lists.
    std::string text = title + " size=" + std::to_string(all.size());
    for (Listed* each : all) text += "\n" + each->toString();
    return text;
}

}  // namespace

// The root node is made once and outlives every map. Changing the map only swaps its children, so
// a scene that has added it needs no new node.
CWorld::CWorld()
    : m_rootNode(engine::Node::create()),
      m_collisionHandler(std::make_unique<TAVPlayerCollisionHandler>()),
      m_moveController(std::make_unique<TAVPlayerMoveController>()) {}

// Defined here and not in the header, because the two unique_ptr members need the complete types
// of their handlers to delete them.
CWorld::~CWorld() = default;

CWorld* CWorld::instance() {
    static auto* world = new CWorld;  // never destroyed: connectors ask it until the process is gone
    return world;
}

CharacterState& CWorld::own() {
    return *OwnCharacter::part<CharacterState>();
}

// ---- The map

void CWorld::refreshWorld(int64_t mapId, TAVPlayer* player, const engine::Point& cell, TAVMapInfo* mapInfo,
                          const std::vector<Ref<TAVMapPlayer>>& players,
                          const std::vector<Ref<TAVTeam>>& teams) {
    log("Refresh World is called. pos=%f,%f", cell.x, cell.y);
    TeamManager::instance()->setTeamByList(teams);
    // A refresh for the map that is already loaded keeps its node and its models, and only updates
    // them. The second test covers an unchanged id after cleanWorld has dropped the node.
    if (mapId != getMapID() || !m_mapRenderNode) {
        // Must come before initMap, which derives the template to load from the stored id.
        setMapID(mapId);
        own().isBattleAwaited = false;  // the opponent has stayed on the old map
        // Runs before initMap, because the NPCs of the new map join the same table and would be
        // thrown out with the old ones.
        cleanWorld(true);
        initMap();
    }
    setTAVMapInfo(mapInfo);
    // With a null record this keeps the model there was, so the next line can still give null at
    // the first call.
    setMyPlayer(player);
    CPlayer* model = getMyPlayer();
    if (model) model->setPositionByGrid(static_cast<int>(cell.x), static_cast<int>(cell.y));
    addMyPlayer();
    // An entry for the own player is skipped by addMapPlayer, which compares ids with the record
    // that setMyPlayer has just stored.
    for (TAVMapPlayer* each : players) addMapPlayer(each);
    TAVGameEventManager::instance()->init();
    initCamera();
    // The player's record can say that he is fighting before the battle itself has reached the
    // client. The short delay is set after addMyPlayer, because that call resets the sync manager.
    if (isInBattle()) {
        TAVSyncManager::instance()->setSyncDelayTime(1);
        log("Make a sync to retrieve battle start!!");
    }
    // Needs the team list from the top of this method and all models in the table, since it
    // decides by them who leads and who follows.
    resetAllModelQueue();
    TAVMissionManager::instance()->updateAllMissionSchedule();
    FindPathMgr::instance()->jumpMapFindPath();
    setShowGuildBattleUI(TAVMapInfo::isTerritoryMap(mapId));

    TAVNotificationMgr* notices = TAVNotificationMgr::instance();
    notices->show(TAVNotificationMgr::LeaveDungeon, TAVMapInfo::isDungeonMap(mapId));
    notices->show(TAVNotificationMgr::LeaveBattlefield, TAVMapInfo::isTerritoryMap(mapId));
    notices->show(TAVNotificationMgr::LoginReward, true);
}

// The models go before the map node, because takeModelOff needs its renderer to take them out of
// the drawing. Each call erases the first entry, so the loop asks for the beginning anew instead
// of holding an iterator. The own player's model leaves the table as well, but CharacterState
// still refers to it and the next refreshWorld shows it again.
void CWorld::cleanWorld(bool keepPlayer) {
    while (!m_models.empty()) takeModelOff(m_models.begin()->first);
    // His target may be one of the models that have just been taken off.
    if (CPlayer* player = getMyPlayer()) player->clearTargetModel();
    clearMapRenderNode();
    CModelQueueMgr::instance()->clean();
    // The camera was following a sprite of the old map. initCamera gives it a target again after
    // the next load.
    QVCamera::instance()->setTarget(nullptr);
    if (!keepPlayer) forgetCharacter();
}

void CWorld::forgetCharacter() {
    // End the session first, so that no new replies come in
    TAVSyncManager::instance()->stopSync();
    TAVNetwork::instance()->endSession();
    // setMyPlayer handed the own model to the mission manager, so the manager lets go of it before
    // the character's state is left.
    TAVMissionManager::instance()->clearActivePlayer();
    OwnCharacter::leave();
    TAVActionManager::instance()->clear();  // also the actions that were posted just now
    // Added after the clear, which would otherwise drop this action together with the old ones.
    TAVActionManager::instance()->addAction(TAVActionType::NothingAwaited);
}

void CWorld::initMap() {
    initMap(TAVMapInfo::getTemplateID(getMapID()));
}

void CWorld::initMap(int32_t templateID) {
    QVNPCIconManager::instance()->loadFromLocal("map/event/icon.dat");
    QVNPCManager::instance()->loadFromLocal("map/event/npc.dat");
    // This method can also be called directly with a map still shown, and the old node must not
    // stay under the root beside the new one.
    clearMapRenderNode();
    createMapRenderNode(templateID);
    const QVGameMap* map = getGameMap();
    // The path finder works on the layer of the loaded map, so it has to be handed over anew after
    // each load.
    QVPathFinder::instance()->setBlockLayer(map ? map->getBlockLayer() : nullptr);
    TAVMusicMgr::instance()->playerMapMusic();
}

void CWorld::createMapRenderNode(int32_t templateID) {
    m_mapRenderNode = QVMapRenderNode::create();
    // The file is chosen by template and not by full map id: template 12 loads "map/map/12.m", and
    // all full ids that share this template load the same file.
    m_mapRenderNode->loadMap("map/map/" + std::to_string(templateID) + ".m",
                             engine::adopt(new TAVMapPlayerLayer));
    m_rootNode->addChild(m_mapRenderNode);
    m_mapRenderNode->enableMapInfo();
    const ShowPlayerNameMgr* names = ShowPlayerNameMgr::ingstance();
    // Carries the name setting over to the new map: names are shown in state 1 and hidden in any
    // other.
    if (names->getNamesNode()) names->getNamesNode()->setVisible(names->getPlayerNameState() == 1);
    // A background of 0 in the map's data becomes 1, while 3 stays 3. If no map was loaded, the
    // value of the previous one is kept.
    if (const QVGameMap* map = getGameMap())
        m_battleBackground = static_cast<int8_t>(std::max<uint8_t>(1, map->battleBackground));
}

void CWorld::clearMapRenderNode() {
    m_moveController->removeIndicator();
    m_rootNode->removeAllChildren();
    m_mapRenderNode = nullptr;
    // The block layer belongs to the map that was just let go, so the path finder must not go on
    // using it.
    QVPathFinder::instance()->setBlockLayer(nullptr);
}

void CWorld::initCamera() {
    const QVGameMap* map = getGameMap();
    CPlayer* player = getMyPlayer();
    // Without a sprite there is nothing to follow. The camera then stays as it was, without a
    // target if cleanWorld ran before.
    if (!map || !player || !player->getModelSprite()) return;
    QVCamera* camera = QVCamera::instance();
    // The bounds are set before the position. The camera is then put straight onto the player and
    // updated once with no time passed, so that it doesn't wait for the next frame.
    camera->stayInMap(map->pixelWidth, map->pixelHeight);
    camera->setTarget(player->getModelSprite());
    camera->setX(player->getWorldX());
    camera->setY(player->getWorldY());
    camera->update(0);
}

void CWorld::setTAVMapInfo(TAVMapInfo* mapInfo) {
    own().mapInfo = mapInfo;
}

QVGameMap* CWorld::getGameMap() {
    return m_mapRenderNode ? m_mapRenderNode->getGameMap() : nullptr;
}

QVGameMapRenderer* CWorld::getRenderer() const {
    return m_mapRenderNode ? m_mapRenderNode->getRenderer() : nullptr;
}

std::string CWorld::getMapName() {
    const QVGameMap* map = getGameMap();
    return map ? map->name : "";
}

bool CWorld::isBlock(int gx, int gy) {
    const QVGameMap* map = getGameMap();
    const QVBlockLayer* blocks = map ? map->getBlockLayer() : nullptr;
    // A loaded map that has no block layer counts as fully blocked too.
    return !blocks || blocks->isBlock(gx, gy);
}

void CWorld::update(float seconds) {
    if (!getGameMap() || !getMyPlayer()) return;
    m_mapRenderNode->update(seconds);
    const TAVGameEventManager* stories = TAVGameEventManager::instance();
    // While an event runs, the map node is still updated, but the player neither walks nor meets
    // anybody.
    if (stories->isEventStarted()) return;
    // Whoever he reaches would speak over a page of the story, and nobody could read it
    if (!stories->isTelling()) m_collisionHandler->update();
    // Telling a story only holds back the collisions. Movement goes on meanwhile.
    m_moveController->update(seconds);
}

void CWorld::onMapTouch(float x, float y) {
    if (getGameMap() && getMyPlayer()) m_moveController->onMove(x, y);
}

// ---- Everybody on the map

CModel* CWorld::getModel(int64_t id) {
    const auto found = m_models.find(id);
    return found != m_models.end() ? found->second.get() : nullptr;
}

void CWorld::addModel(CModel* model) {
    if (!model) return;
    const int64_t id = model->getFullModelID();
    // Adding the same model again changes nothing here, so its queue and its drawing survive. Only
    // a different model under this id is taken off first, which also clears its queues and its
    // drawing.
    if (getModel(id) != model) takeModelOff(id);
    m_models[id] = model;
}

void CWorld::showModel(CModel* model) {
    addModel(model);
    // This also runs for models that are already on the map, for instance when placeFollower puts
    // a known pet back beside its owner, so the renderer can be handed the same model twice.
    if (QVGameMapRenderer* renderer = getRenderer())
        renderer->addPlayerRenderable(model, model == getMyPlayer());
}

void CWorld::takeModelOff(int64_t id) {
    const auto found = m_models.find(id);
    if (found == m_models.end()) return;
    // The table may hold the last reference. This copy keeps the model alive for the queues, the
    // renderer and the event manager below, after the entry has been erased.
    const Ref<CModel> model = found->second;
    m_models.erase(found);
    CModelQueueMgr* queues = CModelQueueMgr::instance();
    // A model may be in two queues: it follows its team leader, and leads its own pet.
    while (CModelQueue* queue = queues->getModelQueueByModel(model)) {
        // A leader's whole queue is dissolved, while a follower only steps out and the rest stay
        // in line. Each pass removes the model from one queue, so the loop ends. A team member
        // with a pet takes two passes: one for the leader's queue and one for his own.
        if (queue->getLeader() == model)
            queues->removeModelQueue(queue);
        else
            queue->removeModel(model);
    }
    if (QVGameMapRenderer* renderer = getRenderer()) renderer->removePlayerRenderable(model);
    // Told last, when getModel no longer finds the model and it is out of every queue.
    TAVGameEventManager::instance()->modelHasLeft(model);
}

CPlayer* CWorld::getMyPlayer() {
    return own().myPlayer;
}

void CWorld::setMyPlayer(TAVPlayer* player) {
    Ref<CPlayer>& model = own().myPlayer;
    // A null record changes neither the model nor the stored record.
    if (player) {
        // The existing model is reused with the new record, so that pointers to it stay valid from
        // one map to the next.
        if (model)
            model->setPlayerData(player);
        else
            model = engine::adopt(new CPlayer(player));
        OwnCharacter::setRecord(player);
    }
    // Also runs for a null record. The mission manager then gets the model there was before, or
    // null.
    TAVMissionManager::instance()->setActivePlayer(model);
}

void CWorld::addMyPlayer() {
    TAVPlayer* player = getMyPlayerData();
    if (!player) return;
    // Expects a model wherever there is a record. setMyPlayer stores the two together.
    CPlayer* model = getMyPlayer();
    model->refreshSpriteByIcon(player->m_icon);
    model->setPositionByGrid(player->m_gx, player->m_gy);
    showModel(model);
    TAVSyncManager* sync = TAVSyncManager::instance();
    // The reset comes first, so that the position set after it is the one the sync manager starts
    // from.
    sync->reset();
    sync->setPlayerPos(static_cast<int16_t>(player->m_gx), static_cast<int16_t>(player->m_gy));
    // Pets and helpers look up their owner in the table, so both calls must follow showModel.
    addMyPlayerPet(player);
    addHelperInModel(player);
}

CModel* CWorld::addMapPlayer(TAVMapPlayer* player) {
    if (!player || player->m_id == getMyModelID()) return nullptr;
    if (CModel* known = getModel(player->m_id)) {
        // The id may already belong to something that isn't another player. That model is left in
        // place, and null says that the player wasn't added.
        if (!dynamic_cast<CMapPlayer*>(known)) return nullptr;
        known->refreshSpriteByIcon(player->m_icon);
        return known;
    }
    const Ref<CMapPlayer> model = engine::adopt(new CMapPlayer(player));
    model->updatePixelPosByGridPos();
    model->refreshSpriteByIcon(player->m_icon);
    showModel(model);
    addMapPlayerPet(player);
    addHelperInModel(player);
    // The local reference ends here, but the table keeps the model alive. The pointer is good
    // until the model is taken off.
    return model;
}

void CWorld::removePlayer(int64_t id, bool /*release*/) {
    if (!getModel(id)) return;
    // Followers go first, because they are found through their owner's entry in the table. Once he
    // was gone, they would stay behind on the map.
    removeHelperInModel(id);
    removePetInModel(id);
    takeModelOff(id);
}

void CWorld::addMyPlayerPet(TAVPlayer* player) {
    if (!player) return log("player is null");
    if (player->getPetCount() == 0) return log("Player has no pet");
    TAVPet* pet = player->getMainBattlePet();
    if (!pet) return log("World:pet is null. pet is null");
    addPetToAllModel(pet, player);
}

void CWorld::addMapPlayerPet(TAVMapPlayer* player) {
    if (!player) return log("addPetToMapPlayer, mapPlayer is null");
    // A player without a main pet passes null here, and addPetToAllModel ignores it.
    addPetToAllModel(player->getMainBattlePet(), player);
}

void CWorld::addPetToAllModel(TAVPet* pet, TAVModel* owner) {
    CModel* ownerModel = owner ? getModel(owner->m_id) : nullptr;
    if (!pet || !ownerModel) return;
    // The id depends on the pet alone and not on its owner, so a pet has one model at most.
    const int64_t id = CPet::getPetModelID(pet->m_id);
    Ref<CPet> model = dynamic_cast<CPet*>(getModel(id));
    // Something that isn't a pet already uses this id. It is kept rather than replaced, which
    // addModel would do.
    if (!model && getModel(id)) return log("addPetToAllModel, model is not a pet, modelID=%d", pet->m_id);
    if (model)
        model->setPetData(pet);
    else
        model = engine::adopt(new CPet(pet));
    // A pet that is already on the map is moved back to its owner's cell as well, not only given
    // new data.
    placeFollower(*model, *ownerModel);
}

void CWorld::removePetInModel(int64_t ownerID) {
    CModel* owner = getModel(ownerID);
    if (!owner) return log("removePetInModel:model is null modelID = %lld", static_cast<long long>(ownerID));
    // Uses the main pet that the owner has at this moment. After a change of main pet, the old one
    // has to be taken off by its own id with removePetFromAllModel.
    if (const TAVPet* pet = owner->getMainBattlePet()) removePetFromAllModel(pet->m_id);
}

void CWorld::removePetFromAllModel(int32_t petID) {
    const int64_t id = CPet::getPetModelID(petID);
    if (!getModel(id)) return log("removePetFromAllModel, pet is null, petID=%d", petID);
    takeModelOff(id);
}

void CWorld::refreshCPetModel(int32_t petID, TAVPet* pet) {
    auto* model = dynamic_cast<CPet*>(getModel(CPet::getPetModelID(petID)));
    // Only gives new data to a pet that is on the map. Unlike addPetToAllModel, it creates no
    // model and moves none.
    if (model && pet) model->setPetData(pet);
}

CModel* CWorld::getBattlePetModel(CModel* owner) {
    const TAVPet* pet = owner ? owner->getMainBattlePet() : nullptr;
    return pet ? getModel(CPet::getPetModelID(pet->m_id)) : nullptr;
}

void CWorld::addHelperInModel(TAVModel* owner) {
    if (!owner) return log("addHelperInModel, model is null");
    CModel* model = getModel(owner->m_id);
    if (!model) return log("addHelperInModel, player not in allModel, modelID=%d", owner->m_id);
    for (const Ref<TAVHelper>& helper : owner->m_helperList) addHelperToAllModel(helper, model);
}

void CWorld::addHelperToAllModel(TAVHelper* helper, CModel* owner) {
    if (!helper || !owner) return;
    const int64_t ownerID = owner->getFullModelID();
    // The owner's id goes into the model's id, so helpers with the same number can walk behind two
    // players at once. Removing one therefore needs both ids.
    const int64_t id = CHelper::getHelperModelID(ownerID, helper->m_id);
    Ref<CHelper> model = dynamic_cast<CHelper*>(getModel(id));
    if (!model && getModel(id))
        return log("addHelperToAllModel, model is not a helper, modelID=%d", helper->m_id);
    if (model)
        model->setHelperData(helper);
    else
        model = engine::adopt(new CHelper(helper, ownerID));
    placeFollower(*model, *owner);
}

void CWorld::placeFollower(CFollower& follower, CModel& owner) {
    follower.initSprite();
    follower.changeState(CModel::Stand);
    // The cell comes from the owner's mover, so the follower starts where the owner's model stands
    // on the map. The owner must have been placed before.
    const CModelMover::Cell cell = owner.getMover()->getCell();
    follower.setPositionByGrid(cell.x, cell.y);
    showModel(&follower);
}

void CWorld::removeHelperInModel(int64_t ownerID) {
    CModel* owner = getModel(ownerID);
    if (!owner) {
        return log("removeHelperInModel:model is null modelID = %lld", static_cast<long long>(ownerID));
    }
    for (const Ref<TAVHelper>& helper : owner->getHelperList())
        removeHelperFromAllModel(helper->m_id, ownerID);
}

void CWorld::removeHelperFromAllModel(int32_t helperID, int64_t ownerID) {
    takeModelOff(CHelper::getHelperModelID(ownerID, helperID));
}

void CWorld::resetAllModelQueue() {
    // Walks over a copy, which also holds references, so a change to the table during the loop can
    // neither break it nor free a model in use.
    for (const auto& [id, model] : std::map(m_models)) {
        const int8_t type = model->getType();
        if (type != CModel::OwnPlayer && type != CModel::OtherPlayer) continue;
        // A team member walks in his leader's queue, so he must not start one of his own here.
        if (model->isTeamMember())
            log("resetAllModelQueue skip follow: %s", model->getName().c_str());
        else
            model->getMover()->resetModelQueue(true);
    }
}

// Lists

template <class Model>
std::vector<Model*> CWorld::getModels(const std::function<bool(Model*)>& isWanted) const {
    std::vector<Model*> list;
    for (const auto& [id, model] : m_models) {
        // The cast picks the class and the predicate picks among those. The list holds plain
        // pointers, which are good only while the models live. A caller that takes models off
        // while going through it should hold references.
        auto* each = dynamic_cast<Model*>(model.get());
        if (each && isWanted(each)) list.push_back(each);
    }
    return list;
}

std::vector<CNPC*> CWorld::getNPCList() {
    return getModels<CNPC>([](CNPC*) { return true; });
}

std::vector<CNPC*> CWorld::getNPCList(int32_t npcID) {
    return getModels<CNPC>([npcID](CNPC* npc) { return npc->getNPCID() == npcID; });
}

std::vector<CNPC*> CWorld::getNPCListByType(int8_t npcType) {
    return getModels<CNPC>([npcType](CNPC* npc) { return npc->getNPCType() == npcType; });
}

void CWorld::getNearbyNPCList(std::vector<CNPC*>& list) {
    // Each pass goes through all NPCs and appends its group, so ids rise only within a group. With
    // a shop 1001, a transport 1002 and a plain NPC 1003, all visible, the order is 1002, 1001,
    // 1003. Distance plays no part, NPCs that are neither transport nor normal are left out, and
    // the caller's list isn't emptied first.
    const auto append = [&](const std::function<bool(CNPC*)>& isWanted) {
        std::ranges::copy(getModels<CNPC>([&](CNPC* npc) { return npc->isVisible() && isWanted(npc); }),
                          std::back_inserter(list));
    };
    append([](CNPC* npc) { return npc->isTransport(); });
    append([](CNPC* npc) { return npc->isNormal() && npc->isShop(); });
    append([](CNPC* npc) { return npc->isNormal() && !npc->isShop(); });
}

CNPC* CWorld::getJumpMapNPC(int32_t mapID) {
    const std::vector<CNPC*> list =
        getModels<CNPC>([mapID](CNPC* npc) { return npc->hasJumpMapEvent(mapID); });
    // When several NPCs lead there, this is the one with the lowest id.
    return list.empty() ? nullptr : list.front();
}

std::vector<CModel*> CWorld::getMapPlayerList() {
    return getModels<CModel>([](CModel* model) { return model->getType() == CModel::OtherPlayer; });
}

std::vector<CModel*> CWorld::getNearbyModel() {
    return getModelInRange(getMyPlayer(), kNearby, CModel::OtherPlayer);
}

std::vector<CModel*> CWorld::getModelInRange(int gx, int gy, int range, int8_t type) {
    return getModels<CModel>([=](CModel* model) {
        log("CModelMap model id = %lld, name = %s", static_cast<long long>(model->getFullModelID()),
            model->getName().c_str());
        // Each axis is tested by itself, which gives a square and not a circle. Around (10, 21)
        // with range 10, a model at (15, 30) is near, because it is 5 and 9 cells away, but one at
        // (10, 32) isn't, because it is 11 away.
        const bool isNear = std::abs(model->get(TAVAttrID::GridX) - gx) <= range &&
                            std::abs(model->get(TAVAttrID::GridY) - gy) <= range;
        // The test for a negative range is needed because isNear is false for everybody then: no
        // distance is below 0.
        return (type < 0 || model->getType() == type) && (range < 0 || isNear);
    });
}

std::vector<CModel*> CWorld::getModelInRange(CModel* model, int range, int8_t type) {
    if (!model) return {};
    return getModelInRange(model->get(TAVAttrID::GridX), model->get(TAVAttrID::GridY), range, type);
}

CModel* CWorld::getModelByWorldPosition(float x, float y) {
    for (const auto& [id, model] : m_models) {
        // The own player and pets are passed over, so a tap on them reaches a model that stands at
        // the same place.
        const bool canBeTapped = model->getModelSprite() && model->isVisible() &&
                                 model->getType() != CModel::Pet && model != getMyPlayer();
        if (!canBeTapped || !model->getBoundingBox().contains({x, y})) continue;
        log("NPC Collided!");
        // Where boxes overlap, the lowest id wins, whichever model is drawn in front.
        return model;
    }
    return nullptr;
}

// ---- The own player

TAVPlayer* CWorld::getMyPlayerData() const {
    return OwnCharacter::record();
}

TAVBag* CWorld::getMyPlayerBag() const {
    const TAVPlayer* player = getMyPlayerData();
    return player ? player->getBag() : nullptr;
}

int32_t CWorld::getMyModelID() const {
    const TAVPlayer* player = getMyPlayerData();
    return player ? player->m_id : -1;
}

int32_t CWorld::getPlayerMode() {
    const TAVPlayer* player = getMyPlayerData();
    return player ? player->getMode() : -1;
}

bool CWorld::isInBattle() {
    constexpr int32_t kInBattle = 1;
    return getPlayerMode() == kInBattle;
}

void CWorld::getMyPlayerJobSex(int& job, int& sex) const {
    const TAVPlayer* player = getMyPlayerData();
    if (!player) return;
    job = player->getJob();
    sex = player->getSex();
}

TAVPet* CWorld::getMyPet(int32_t petID) const {
    const TAVPlayer* player = getMyPlayerData();
    return player ? player->getPet(petID) : nullptr;
}

TAVPet* CWorld::getMainPetData() {
    const TAVPlayer* player = getMyPlayerData();
    return player ? player->getMainBattlePet() : nullptr;
}

int32_t CWorld::getMainBattlePetID() {
    const TAVPet* pet = getMainPetData();
    return pet ? pet->m_id : -1;
}

int32_t CWorld::getAttrType(bool ofPlayer, int32_t attrID) {
    if (ofPlayer) return getMyPlayerData() ? getMyPlayerData()->get(attrID) : -1;
    return getMainPetData() ? getMainPetData()->get(attrID) : -1;
}

int32_t CWorld::getAttackHit(bool ofPlayer) {
    // The attack type decides which value counts. Any type other than melee or magic gives 0.
    const int32_t type = getAttrType(ofPlayer, TAVAttrID::AtkType);
    if (type == MeleeAttack) return getAttrType(ofPlayer, TAVAttrID::AtkMelee);
    return type == MagicAttack ? getAttrType(ofPlayer, TAVAttrID::AtkMagic) : 0;
}

void CWorld::getActiveSkillOrder(bool ofPlayer, std::vector<int32_t>& skills) {
    // The cast gives both branches a common type, as a player pointer and a pet pointer don't
    // convert to each other. Without a player or pet, the caller's list stays as it was.
    const TAVModel* model = ofPlayer ? static_cast<TAVModel*>(getMyPlayerData()) : getMainPetData();
    if (model) skills = model->m_autoSkillList;
}

// ---- Battles, and ways to other maps

bool CWorld::toMonsterBattle(int32_t group, int32_t npcIndex) {
    CharacterState& state = own();
    CPlayer* player = state.myPlayer;
    // Several NPCs may stand around the player, and each asks for a fight in every frame.
    const bool isOneComing = state.isBattleAwaited || engine::Director::instance()->isChangeAsked();
    // Refused without a toast, because this can happen in every frame while a fight is on its way.
    if (!player || isOneComing) return false;
    if (player->isNoBattleStatus()) {
        TAVActionManager::instance()->showToast("刚刚战斗结束,先休息一下!");
        log("CWorld::toMonsterBattle, player is no battle status!");
        return false;
    }
    player->getMover()->cancelMove();
    // Raised before the request is sent. battleNotStarted does nothing while this is false, so a
    // refusal would otherwise leave the NPC asleep.
    state.isBattleAwaited = true;
    // Cleared for every fight, so that battleNotStarted can't wake an NPC from an earlier one. For
    // the group that keeps its NPC it stays null.
    state.sleepingNPC = nullptr;
    if (group != kGroupThatKeepsItsNPC) {
        // Null when the collision handler has no last NPC. The fight is requested all the same,
        // and nobody falls asleep.
        state.sleepingNPC = m_collisionHandler->getLastNPC();
        if (state.sleepingNPC) state.sleepingNPC->setVisibleStatus(CNPC::Asleep);
        m_collisionHandler->setLastNPC(nullptr);
    }
    log("Battle triggered, group:%i, npcIndex:%i", group, npcIndex);
    BattleRequests::sendBattleStartPvE(group, npcIndex);
    state.lastBattleNPCIndex = npcIndex;
    return true;
}

void CWorld::battleStarted() {
    // The sleeping NPC isn't touched, so he stays hidden once the battle is really there.
    own().isBattleAwaited = false;
}

void CWorld::battleNotStarted() {
    CharacterState& state = own();
    // Does nothing if the fight has begun meanwhile, or if refreshWorld has moved the player to
    // another map.
    if (!state.isBattleAwaited) return;
    state.isBattleAwaited = false;
    TAVGameEventManager::instance()->resetEventSystem();
    if (!state.sleepingNPC) return;
    state.sleepingNPC->setVisibleStatus(CNPC::Visible);
    m_collisionHandler->setLastNPC(state.sleepingNPC);  // otherwise his story would begin again at once
    state.sleepingNPC = nullptr;
}

void CWorld::battleEventEnded(bool hasWon) {
    TAVGameEventManager* events = TAVGameEventManager::instance();
    QVGameEvent* current = events->getCurrentEvent();
    if (!current) return log("[Error]Battle ended, current event is null");
    auto* battle = dynamic_cast<QVBattleEvent*>(current);
    if (!battle) return log("[Error]Battle ended, current event is not battle event");
    // The result is stored before the event is completed, so it is in place when completeEvent
    // runs. An event that doesn't keep its result is completed all the same.
    if (battle->isResultKept()) battle->setBattleResult(hasWon);
    events->completeEvent(battle);
}

void CWorld::jumpMap(int32_t mapID, int gx, int gy, int8_t kind) {
    CPlayer* player = getMyPlayer();
    if (!player) return;
    player->getMover()->cancelMove();
    // The given id is a template id, so it is compared with the template of the current map. A
    // jump within that map only moves the player and posts no action.
    if (mapID == TAVMapInfo::getTemplateID(getMapID())) return localJumpMap(mapID, gx, gy);
    own().currentBattleMonsterGroup = 0;
    TAVActionManager::instance()->addAction(
        new TAVJumpMapAction(kind, mapID, static_cast<int16_t>(gx), static_cast<int16_t>(gy)));
}

void CWorld::localJumpMap(int32_t /*mapID*/, int gx, int gy) {
    CPlayer* player = getMyPlayer();
    if (!player) return;
    player->setPositionByGrid(gx, gy);
    // Resets his queue at the new cell, so that it doesn't go on from the place he left.
    player->getMover()->resetModelQueue(true);
}

// ---- Dungeons

int32_t CWorld::getCurDungeonID() {
    const TAVMapInfo* map = getTAVMapInfo();
    return map ? map->getDungeonInfo().id : -1;
}

Ref<TAVDungeon> CWorld::getCurDungeon() {
    // Ids of 0 and below mean that this map is no dungeon. That includes the -1 for missing map
    // info.
    return getCurDungeonID() > 0 ? CGameData::instance()->getDungeon(getCurDungeonID()) : nullptr;
}

// Null means either no own player or no progress in this dungeon. The getters below turn both into
// the same default.
const TAVPlayerDungeon* CWorld::getProgress(int32_t dungeonID) const {
    const TAVPlayer* player = getMyPlayerData();
    return player ? player->getPlayerDungeon(dungeonID) : nullptr;
}

int32_t CWorld::getplayerDungeonLevel(int32_t dungeonID) const {
    const TAVPlayerDungeon* progress = getProgress(dungeonID);
    return progress ? progress->m_level : -1;
}

int32_t CWorld::getMyPlayerDungeonChallengeCount(int32_t dungeonID) {
    const TAVPlayerDungeon* progress = getProgress(dungeonID);
    return progress ? progress->m_challengeCount : 0;
}

int32_t CWorld::getExtDungeonChallengeCount(int32_t dungeonID) {
    const TAVPlayerDungeon* progress = getProgress(dungeonID);
    return progress ? progress->m_extChallengeCount : 0;
}

void CWorld::setExtDungeonChallengeCount(int32_t dungeonID, int32_t count) {
    const TAVPlayer* player = getMyPlayerData();
    // Asks the player directly, because getProgress only gives read access.
    TAVPlayerDungeon* progress = player ? player->getPlayerDungeon(dungeonID) : nullptr;
    // The count is kept in 8 bits, so it must not exceed 127.
    if (progress) progress->m_extChallengeCount = static_cast<int8_t>(count);
}

bool CWorld::isDungeonLevelComplete(int8_t level, int32_t dungeonID) {
    // Progress is tested separately because a missing one reads as level -1, which would pass for
    // a level of -1. With progress at level 3, level 3 is complete and level 4 isn't.
    return dungeonID > 0 && getProgress(dungeonID) && getplayerDungeonLevel(dungeonID) >= level;
}

bool CWorld::isDungeonLevelCompleteInCurMap() {
    if (!TAVMapInfo::isDungeonMap(getMapID())) return false;
    const TAVMapInfo* map = getTAVMapInfo();
    if (!map) {
        log("isDungeonLevelCompleteInCurMap, mapInfo is null");
        return false;
    }
    const TAVMapInfo::DungeonInfo dungeon = map->getDungeonInfo();
    return isDungeonLevelComplete(dungeon.level, dungeon.id);
}

bool CWorld::canGetDungeonReward(int32_t dungeonID) const {
    const TAVPlayerDungeon* progress = getProgress(dungeonID);
    const Ref<TAVDungeon> dungeon = CGameData::instance()->getDungeon(dungeonID);
    // With a maxLevel of 5, the reward is due from level 5 on until it has been taken. A dungeon
    // without a row in the game data has none.
    return progress && dungeon && !progress->m_hasGetReward && progress->m_level >= dungeon->maxLevel;
}

bool CWorld::needShowDungeonReward(const TAVPlayerDungeon* dungeon, int32_t oldLevel) const {
    if (!dungeon) return false;
    // An unchanged level means that this update brought no progress, so the reward isn't offered
    // again.
    if (dungeon->m_level == oldLevel) {
        log("needShowDungeonReward oldDungeon->m_level == newDungeon->m_level!!");
        return false;
    }
    // Only the id of the given progress is used here. Level and reward are read from the own
    // player's record, so the new progress must be stored there before this call.
    return canGetDungeonReward(dungeon->m_dungeonId);
}

void CWorld::getDisplayDungeonList(TableRows<TAVDungeon>& list) {
    CGameData::instance()->getDisplayDungeonList(&list, getAttrType(true, TAVAttrID::Level),
                                                 TAVMapInfo::getTemplateID(getMapID()));
}

void CWorld::getScheduleDungeonList(TableRows<TAVDungeon>& list) {
    // Takes the place of the template id that getDisplayDungeonList passes to limit the list to
    // one map.
    constexpr int kAllMaps = 0;
    CGameData::instance()->getDisplayDungeonList(&list, getAttrType(true, TAVAttrID::Level), kAllMaps);
}

// ---- Values that replies store for the views

void CWorld::setLoginRewardInfo(const std::vector<int8_t>& days, int8_t month) {
    own().loginRewardDays = days;
    own().loginRewardMonth = month;
}

// ---- For the log

std::string CWorld::toString() {
    std::vector<TAVModel*> records;
    // The data records behind the same players that infoMapPlayers lists as models, so the log
    // shows both side by side.
    for (CModel* player : getMapPlayerList()) records.push_back(player->getData());
    return "MapInfo:fullMapID=" + std::to_string(getMapID()) + "\n" + infoMyPlayer() + "\n" +
           infoMapPlayers() + "\nTeam Info: Not Ready\n" + listed("TAVMapPlayers", records) + "\n" +
           infoNPC();
}

std::string CWorld::infoMyPlayer() {
    return "MyPlayer: " + (getMyPlayer() ? getMyPlayer()->toString() : "NULL");
}

std::string CWorld::infoMapPlayers() {
    return listed("MapPlayers", getMapPlayerList());
}

std::string CWorld::infoNPC() {
    return listed("NPCs", getNPCList());
}
