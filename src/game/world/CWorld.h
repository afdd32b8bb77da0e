#pragma once

#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "game/data/player/OwnCharacter.h"
#include "game/data/tables/TableRows.h"
#include "game/world/CharacterState.h"
#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Ref.h"

namespace engine {
class Node;
}

class CFollower;
class CModel;
class CNPC;
class CPlayer;
class QVGameMap;
class QVGameMapRenderer;
class QVMapRenderNode;
class TAVBag;
class TAVHelper;
class TAVMapInfo;
class TAVMapPlayer;
class TAVModel;
class TAVPet;
class TAVPlayer;
class TAVPlayerCollisionHandler;
class TAVPlayerDungeon;
class TAVPlayerMoveController;
class TAVTeam;

/// The client's picture of the map that the player stands on, and of everybody who walks there.
///
/// Each model has a 64-bit id. Players have their own id. NPCs have 1001 and up, in the order of the map's
/// file. The ids of pets and helpers come from CPet::getPetModelID and CHelper::getHelperModelID. Lists are
/// in the order of the ids. Without a map or an own player, every operation does nothing, and answers 0, -1
/// or null.
///
/// Only the main thread changes it.
class CWorld {
public:
    static CWorld* instance();

    // The map

    /// Takes over what the server says about the world, at the login and at every change of the map.
    void refreshWorld(int64_t mapId, TAVPlayer* player, const engine::Point& cell, TAVMapInfo* mapInfo,
                      const std::vector<engine::Ref<TAVMapPlayer>>& players,
                      const std::vector<engine::Ref<TAVTeam>>& teams);
    /// Forgets the map and everybody on it. With `keepPlayer`, the own player stays for the next map.
    /// Otherwise the session ends, and everything that belongs to the character is forgotten (OwnCharacter).
    void cleanWorld(bool keepPlayer);
    void initMap();  ///< Loads the current map; its NPCs join the models.
    void initMap(int32_t templateID);
    void initCamera();  ///< The camera follows the own player, and stays inside the map.

    int64_t getMapID() const { return OwnCharacter::mapId(); }
    void setMapID(int64_t id) { OwnCharacter::setMapId(id); }
    TAVMapInfo* getTAVMapInfo() const { return own().mapInfo; }
    void setTAVMapInfo(TAVMapInfo* mapInfo);
    QVGameMap* getGameMap();  ///< The loaded map, or null.
    std::string getMapName();
    bool isBlock(int gx, int gy);  ///< Without a map everything is blocked.
    int8_t getBattleBackground() const { return m_battleBackground; }
    QVMapRenderNode* getMapRenderNode() const { return m_mapRenderNode; }
    engine::Node* getRootNode() const { return m_rootNode; }  ///< A scene adds this node to show the world.

    void update(float seconds);         ///< Once a frame. World time runs more slowly than real time.
    void onMapTouch(float x, float y);  ///< In world pixels.
    TAVPlayerCollisionHandler* getCollisionHandler() const { return m_collisionHandler.get(); }

    // Everybody on the map

    CModel* getModel(int64_t id);  ///< Null for an unknown id.
    void addModel(CModel* model);  ///< Replaces a model with the same id.
    CPlayer* getMyPlayer();        ///< The own player on the map, or null.
    void addMyPlayer();
    CModel* addMapPlayer(TAVMapPlayer* player);   ///< A known player only gets a new sprite.
    void removePlayer(int64_t id, bool release);  ///< With his pet and helpers.
    void addMyPlayerPet(TAVPlayer* player);       ///< Adds his main pet, if he has one.
    void addMapPlayerPet(TAVMapPlayer* player);
    void addPetToAllModel(TAVPet* pet, TAVModel* owner);
    void removePetInModel(int64_t ownerID);
    void removePetFromAllModel(int32_t petID);
    void refreshCPetModel(int32_t petID, TAVPet* pet);
    CModel* getBattlePetModel(CModel* owner);
    void addHelperInModel(TAVModel* owner);  ///< Adds all helpers of this owner.
    void addHelperToAllModel(TAVHelper* helper, CModel* owner);
    void removeHelperInModel(int64_t ownerID);
    void removeHelperFromAllModel(int32_t helperID, int64_t ownerID);
    void resetAllModelQueue();  ///< Finds out anew who follows whom.

    std::vector<CNPC*> getNPCList();
    std::vector<CNPC*> getNPCList(int32_t npcID);
    std::vector<CNPC*> getNPCListByType(int8_t npcType);
    void getNearbyNPCList(std::vector<CNPC*>& list);  ///< The visible ones: transport NPCs first, then shops.
    CNPC* getJumpMapNPC(int32_t mapID);               ///< The first NPC who leads to that map.
    std::vector<CModel*> getMapPlayerList();          ///< All other players.
    std::vector<CModel*> getNearbyModel();            ///< Other players within 10 cells.
    /// A range or type below 0 means any.
    std::vector<CModel*> getModelInRange(int gx, int gy, int range, int8_t type);
    std::vector<CModel*> getModelInRange(CModel* model, int range, int8_t type);
    CModel* getModelByWorldPosition(float x, float y);  ///< The model that a tap hits there.

    // The own player. Without one: null, -1 or 0. Job and sex stay unchanged.

    TAVPlayer* getMyPlayerData() const;
    TAVBag* getMyPlayerBag() const;
    int32_t getMyModelID() const;
    int32_t getPlayerMode();
    bool isInBattle();  ///< As the server said in the player's record.
    void getMyPlayerJobSex(int& job, int& sex) const;
    TAVPet* getMyPet(int32_t petID) const;
    TAVPet* getMainPetData();
    int32_t getMainBattlePetID();
    // For the player, or for his main pet when `ofPlayer` is false
    int32_t getAttrType(bool ofPlayer, int32_t attrID);
    int32_t getAttackHit(bool ofPlayer);
    void getActiveSkillOrder(bool ofPlayer, std::vector<int32_t>& skills);

    // Battles, and ways to other maps

    /// Asks the server for a fight. False when a fight is coming already, or when the last one was less than
    /// two seconds ago. The NPC falls asleep (CNPC::Asleep).
    bool toMonsterBattle(int32_t group, int32_t npcIndex);
    void battleStarted();  ///< A battle has begun, whoever asked for it.
    /// The fight that was asked for doesn't come. The story ends, and the NPC is visible again.
    void battleNotStarted();
    void battleEventEnded(bool hasWon);
    void jumpMap(int32_t mapID, int gx, int gy, int8_t kind);  ///< TAVJumpMapAction::Kind.
    void localJumpMap(int32_t mapID, int gx, int gy);
    int32_t getLastBattleNPCIndex() const { return own().lastBattleNPCIndex; }
    void setLastBattleNPCIndex(int32_t index) { own().lastBattleNPCIndex = index; }
    int32_t getCurrentBattleMonsterGroup() const { return own().currentBattleMonsterGroup; }
    void setCurrentBattleMonsterGroup(int32_t group) { own().currentBattleMonsterGroup = group; }

    // Dungeons, and how far the own player is in them

    int32_t getCurDungeonID();
    engine::Ref<TAVDungeon> getCurDungeon();
    int32_t getplayerDungeonLevel(int32_t dungeonID) const;  ///< -1 when he has never been there.
    int32_t getMyPlayerDungeonChallengeCount(int32_t dungeonID);
    int32_t getExtDungeonChallengeCount(int32_t dungeonID);
    void setExtDungeonChallengeCount(int32_t dungeonID, int32_t count);
    bool isDungeonLevelComplete(int8_t level, int32_t dungeonID);
    bool isDungeonLevelCompleteInCurMap();
    bool canGetDungeonReward(int32_t dungeonID) const;  ///< It is complete, and its reward isn't taken yet.
    bool needShowDungeonReward(const TAVPlayerDungeon* dungeon, int32_t oldLevel) const;
    void getDisplayDungeonList(TableRows<TAVDungeon>& list);   ///< The dungeons of this map for his level.
    void getScheduleDungeonList(TableRows<TAVDungeon>& list);  ///< The same for all maps.

    // Values in every request. OwnCharacter keeps them. For any thread
    int32_t getActivePID() const { return OwnCharacter::id(); }
    int32_t getSessionID() const { return OwnCharacter::sessionId(); }
    void setSessionID(int32_t id) { OwnCharacter::setSessionId(id); }
    int32_t getLastTimeStamp() const { return OwnCharacter::lastTimeStamp(); }
    void setLastTimeStamp(int32_t timeStamp) { OwnCharacter::setLastTimeStamp(timeStamp); }

    // Values that replies store for the views
    bool getHasCheckInReward() const { return own().hasCheckInReward; }  ///< Today's sign-in has been made.
    void setHasCheckInReward(bool has) { own().hasCheckInReward = has; }
    /// An animation waits to be played.
    bool getIsSpecialMissionlAni() const { return own().isSpecialMissionAni; }
    void setIsSpecialMissionlAni(bool is) { own().isSpecialMissionAni = is; }
    int getSpecialMissionlAniID() const { return own().specialMissionAniID; }
    void setSpecialMissionlAniID(int id) { own().specialMissionAniID = id; }
    /// The name of this place has been shown.
    bool getHasPlayTownAni() const { return own().hasPlayTownAni; }
    void setHasPlayTownAni(bool has) { own().hasPlayTownAni = has; }
    /// A PanelPlayerInfo::VIEW_TYPE: how to show the other player whose data has been requested.
    void setPInfoViewType(int type) { own().playerInfoViewType = type; }
    int getPInfoViewType() const { return own().playerInfoViewType; }
    /// The dungeon whose reward must still be shown.
    void setRewardDungeonID(int32_t id) { own().rewardDungeonID = id; }
    int32_t getRewardDungeonID() const { return own().rewardDungeonID; }
    void setRewardDungeonMsg(const std::string& text) { own().rewardDungeonMsg = text; }
    const std::string& getRewardDungeonMsg() const { return own().rewardDungeonMsg; }
    /// The calendar of sign-ins: for each day of the month a TAVControlLoginReward::DayState.
    void setLoginRewardInfo(const std::vector<int8_t>& days, int8_t month);
    void setLoginRewardDue(bool isDue) { own().isLoginRewardDue = isDue; }
    bool isLoginRewardDue() const { return own().isLoginRewardDue; }

    /// False while an animation plays over the HUD.
    void setIsTouchable(bool is) { own().isTouchable = is; }
    bool getIsTouchable() const { return own().isTouchable; }
    /// True while the player makes room in his bag for a dungeon's reward.
    void setArrangeBag(bool is) { own().isArrangingBag = is; }
    bool getArrangeBag() const { return own().isArrangingBag; }
    void setShowGuildBattleUI(bool shows) { own().showsGuildBattleUI = shows; }
    bool getShowGuildBattleUI() const { return own().showsGuildBattleUI; }
    void setAutoPetBattlePlan(bool is) { own().plansPetsByItself = is; }
    bool getAutoPetBattlePlan() const { return own().plansPetsByItself; }
    /// The skills for automatic battles must still be chosen.
    void setAutoSkillDue(bool isDue) { m_isAutoSkillDue = isDue; }
    bool isAutoSkillDue() const { return m_isAutoSkillDue; }

    std::string toString();
    std::string infoMyPlayer();
    std::string infoMapPlayers();
    std::string infoNPC();

private:
    CWorld();
    ~CWorld();

    static CharacterState& own();  ///< The part of the world that a logout resets.
    QVGameMapRenderer* getRenderer() const;
    void forgetCharacter();
    void createMapRenderNode(int32_t templateID);
    void clearMapRenderNode();
    void setMyPlayer(TAVPlayer* player);
    void showModel(CModel* model);  ///< Adds the model, and draws it on the map.
    void takeModelOff(int64_t id);  ///< Also removes it from its queue and from the drawing.
    void placeFollower(CFollower& follower, CModel& owner);
    template <class Model>
    std::vector<Model*> getModels(const std::function<bool(Model*)>& isWanted) const;
    const TAVPlayerDungeon* getProgress(int32_t dungeonID) const;

    std::map<int64_t, engine::Ref<CModel>> m_models;
    engine::Ref<engine::Node> m_rootNode;
    engine::Ref<QVMapRenderNode> m_mapRenderNode;
    std::unique_ptr<TAVPlayerCollisionHandler> m_collisionHandler;
    std::unique_ptr<TAVPlayerMoveController> m_moveController;
    int8_t m_battleBackground = 1;

    bool m_isAutoSkillDue = true;  // only once while the program runs, not for each character
};
