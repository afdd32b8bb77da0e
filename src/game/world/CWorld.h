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
/// Models have a 64-bit id: players their own, NPCs 1001 and up in the order of the map's file, pets and
/// helpers one made of their owner's (CPet::getPetModelID, CHelper::getHelperModelID). Lists are in the order
/// of these ids. Without a map or an own player every operation does nothing, and answers 0, -1 or null.
///
/// The main thread alone changes it.
class CWorld {
public:
    static CWorld* instance();

    // The map

    /// What the server says of the world: at the login, and at every change of the map.
    void refreshWorld(int64_t mapId, TAVPlayer* player, const engine::Point& cell, TAVMapInfo* mapInfo,
                      const std::vector<engine::Ref<TAVMapPlayer>>& players,
                      const std::vector<engine::Ref<TAVTeam>>& teams);
    /// Forgets the map and everybody on it. Unless the own player is kept for the next map, everything that
    /// belongs to the character goes, wherever it is held: the next one may be somebody else's.
    void cleanWorld(bool keepPlayer);
    void initMap();  ///< Loads the current map; its NPCs join the models.
    void initMap(int32_t templateID);
    void initCamera();  ///< Lets it follow the own player, within the map.

    int64_t getMapID() const { return OwnCharacter::mapId(); }
    void setMapID(int64_t id) { OwnCharacter::setMapId(id); }
    TAVMapInfo* getTAVMapInfo() const { return own().mapInfo; }
    void setTAVMapInfo(TAVMapInfo* mapInfo);
    QVGameMap* getGameMap();  ///< The loaded map, or null.
    std::string getMapName();
    bool isBlock(int gx, int gy);  ///< Without a map everything is blocked.
    int8_t getBattleBackground() const { return m_battleBackground; }
    QVMapRenderNode* getMapRenderNode() const { return m_mapRenderNode; }
    engine::Node* getRootNode() const { return m_rootNode; }  ///< What a scene adds to show the world.

    void update(float seconds);         ///< Once a frame, by the world's own slower clock.
    void onMapTouch(float x, float y);  ///< In world pixels.
    TAVPlayerCollisionHandler* getCollisionHandler() const { return m_collisionHandler.get(); }

    // Everybody on the map

    CModel* getModel(int64_t id);  ///< Null for an unknown id.
    void addModel(CModel* model);  ///< Takes the place of one with its id.
    CPlayer* getMyPlayer();        ///< The own player on the map, or null.
    void addMyPlayer();
    CModel* addMapPlayer(TAVMapPlayer* player);   ///< Or shows its new look.
    void removePlayer(int64_t id, bool release);  ///< With pets and helpers.
    void addMyPlayerPet(TAVPlayer* player);       ///< Whom he has chosen to walk behind him, if anybody.
    void addMapPlayerPet(TAVMapPlayer* player);
    void addPetToAllModel(TAVPet* pet, TAVModel* owner);
    void removePetInModel(int64_t ownerID);
    void removePetFromAllModel(int32_t petID);
    void refreshCPetModel(int32_t petID, TAVPet* pet);
    CModel* getBattlePetModel(CModel* owner);
    void addHelperInModel(TAVModel* owner);  ///< All whom he has hired.
    void addHelperToAllModel(TAVHelper* helper, CModel* owner);
    void removeHelperInModel(int64_t ownerID);
    void removeHelperFromAllModel(int32_t helperID, int64_t ownerID);
    void resetAllModelQueue();  ///< Who follows whom.

    std::vector<CNPC*> getNPCList();
    std::vector<CNPC*> getNPCList(int32_t npcID);
    std::vector<CNPC*> getNPCListByType(int8_t npcType);
    void getNearbyNPCList(std::vector<CNPC*>& list);  ///< Those who show: first who travels, then shops.
    CNPC* getJumpMapNPC(int32_t mapID);               ///< Who travels to that map.
    std::vector<CModel*> getMapPlayerList();          ///< All other players.
    std::vector<CModel*> getNearbyModel();            ///< Other players within 10 cells.
    std::vector<CModel*> getModelInRange(int gx, int gy, int range, int8_t type);  ///< Below 0: any.
    std::vector<CModel*> getModelInRange(CModel* model, int range, int8_t type);
    CModel* getModelByWorldPosition(float x, float y);  ///< Who can be tapped there.

    // The own player. Without one: null, -1, 0, and job and sex as they were.

    TAVPlayer* getMyPlayerData() const;
    TAVBag* getMyPlayerBag() const;
    int32_t getMyModelID() const;
    int32_t getPlayerMode();
    bool isInBattle();  ///< For the server, when it last told of the world.
    void getMyPlayerJobSex(int& job, int& sex) const;
    TAVPet* getMyPet(int32_t petID) const;
    TAVPet* getMainPetData();
    int32_t getMainBattlePetID();
    // Of the player, or else of the pet that fights beside him
    int32_t getAttrType(bool ofPlayer, int32_t attrID);
    int32_t getAttackHit(bool ofPlayer);
    void getActiveSkillOrder(bool ofPlayer, std::vector<int32_t>& skills);

    // Battles and ways out

    /// Asks for a fight; false when one is coming already, or the player still rests from the last one. The
    /// NPC sleeps meanwhile.
    bool toMonsterBattle(int32_t group, int32_t npcIndex);
    void battleStarted();     ///< Any battle.
    void battleNotStarted();  ///< No fight comes: the story is over, and the NPC is there again.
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
    bool canGetDungeonReward(int32_t dungeonID) const;  ///< It is done to the end, and its reward not taken.
    bool needShowDungeonReward(const TAVPlayerDungeon* dungeon, int32_t oldLevel) const;
    void getDisplayDungeonList(TableRows<TAVDungeon>& list);   ///< Of this map, at his level.
    void getScheduleDungeonList(TableRows<TAVDungeon>& list);  ///< Of all maps.

    // What every request carries: OwnCharacter keeps it. From any thread
    int32_t getActivePID() const { return OwnCharacter::id(); }
    int32_t getSessionID() const { return OwnCharacter::sessionId(); }
    void setSessionID(int32_t id) { OwnCharacter::setSessionId(id); }
    int32_t getLastTimeStamp() const { return OwnCharacter::lastTimeStamp(); }
    void setLastTimeStamp(int32_t timeStamp) { OwnCharacter::setLastTimeStamp(timeStamp); }

    // What replies leave for the views
    bool getHasCheckInReward() const { return own().hasCheckInReward; }  ///< Today's sign-in has been made.
    void setHasCheckInReward(bool has) { own().hasCheckInReward = has; }
    /// An animation waits to be played.
    bool getIsSpecialMissionlAni() const { return own().isSpecialMissionAni; }
    void setIsSpecialMissionlAni(bool is) { own().isSpecialMissionAni = is; }
    int getSpecialMissionlAniID() const { return own().specialMissionAniID; }
    void setSpecialMissionlAniID(int id) { own().specialMissionAniID = id; }
    bool getHasPlayTownAni() const { return own().hasPlayTownAni; }  ///< This place has shown its name.
    void setHasPlayTownAni(bool has) { own().hasPlayTownAni = has; }
    /// A PanelPlayerInfo::VIEW_TYPE, for the card of another player that has been asked for.
    void setPInfoViewType(int type) { own().playerInfoViewType = type; }
    int getPInfoViewType() const { return own().playerInfoViewType; }
    void setRewardDungeonID(int32_t id) { own().rewardDungeonID = id; }  ///< Whose reward waits to be shown.
    int32_t getRewardDungeonID() const { return own().rewardDungeonID; }
    void setRewardDungeonMsg(const std::string& text) { own().rewardDungeonMsg = text; }
    const std::string& getRewardDungeonMsg() const { return own().rewardDungeonMsg; }
    /// For the sign-in, which is due now.
    void setLoginRewardInfo(const std::vector<int8_t>& days, int8_t month);
    void setLoginRewardDue(bool isDue) { own().isLoginRewardDue = isDue; }
    bool isLoginRewardDue() const { return own().isLoginRewardDue; }

    void setIsTouchable(bool is) { own().isTouchable = is; }  ///< Not while an animation plays over the HUD.
    bool getIsTouchable() const { return own().isTouchable; }
    void setArrangeBag(bool is) { own().isArrangingBag = is; }  ///< The reward waits until the bag has room.
    bool getArrangeBag() const { return own().isArrangingBag; }
    void setShowGuildBattleUI(bool shows) { own().showsGuildBattleUI = shows; }
    bool getShowGuildBattleUI() const { return own().showsGuildBattleUI; }
    void setAutoPetBattlePlan(bool is) { own().plansPetsByItself = is; }
    bool getAutoPetBattlePlan() const { return own().plansPetsByItself; }
    void setAutoSkillDue(bool isDue) { m_isAutoSkillDue = isDue; }  ///< The skills for automatic battles.
    bool isAutoSkillDue() const { return m_isAutoSkillDue; }

    std::string toString();
    std::string infoMyPlayer();
    std::string infoMapPlayers();
    std::string infoNPC();

private:
    CWorld();
    ~CWorld();

    static CharacterState& own();  ///< What a logout ends.
    QVGameMapRenderer* getRenderer() const;
    void forgetCharacter();
    void createMapRenderNode(int32_t templateID);
    void clearMapRenderNode();
    void setMyPlayer(TAVPlayer* player);
    void showModel(CModel* model);  ///< On the map, among the others.
    void takeModelOff(int64_t id);  ///< With all that the map knows of it.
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

    bool m_isAutoSkillDue = true;  // once in a run of the program, whoever plays
};
