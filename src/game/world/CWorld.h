#pragma once

#include <atomic>
#include <cstdint>
#include <string>
#include <vector>

#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Ref.h"

class CModel;
class QVGameMap;
class TAVBag;
class TAVHelper;
class TAVMapInfo;
class TAVMapPlayer;
class TAVModel;
class TAVPet;
class TAVPlayer;
class TAVPlayerDungeon;
class TAVTeam;

/// The client's picture of the map that the player stands on, and of everybody who walks there.
///
/// The main thread alone changes it. The numbers that requests are framed with may be read from any thread.
class CWorld {
public:
    static CWorld* instance();

    /// What the server says of the world: at the login, and at every change of the map.
    void refreshWorld(int64_t mapId, TAVPlayer* player, const engine::Point& cell, TAVMapInfo* mapInfo,
                      const std::vector<engine::Ref<TAVMapPlayer>>& players,
                      const std::vector<engine::Ref<TAVTeam>>& teams);
    /// Forgets the map and everybody on it; the own player too, unless it is kept for the next map.
    void cleanWorld(bool keepPlayer);

    int64_t getMapID() const { return m_mapId; }
    TAVMapInfo* getTAVMapInfo() const { return m_mapInfo; }
    void setTAVMapInfo(TAVMapInfo* mapInfo);
    QVGameMap* getGameMap();  ///< The loaded map, or null.

    // Everybody on the map
    CModel* getModel(int64_t id);                ///< Players, NPCs, pets and helpers; null for an unknown id.
    CModel* getMyPlayer();                       ///< The own player on the map, or null.
    std::vector<CModel*> getMapPlayerList();     ///< All other players.
    CModel* addMapPlayer(TAVMapPlayer* player);  ///< Or shows its new look.
    void removePlayer(int64_t id, bool release);
    void addPetToAllModel(TAVPet* pet, TAVModel* owner);
    void removePetFromAllModel(int32_t petID);
    void refreshCPetModel(int32_t petID, TAVPet* pet);
    void addHelperToAllModel(TAVHelper* helper, CModel* owner);
    void removeHelperFromAllModel(int32_t helperID, int32_t ownerID);
    void resetAllModelQueue();  ///< Who follows whom.

    // The own player. Without one: null, -1, 0, and job and sex as they were.
    TAVPlayer* getMyPlayerData() const { return m_player; }
    TAVBag* getMyPlayerBag() const;
    int32_t getMyModelID() const;
    void getMyPlayerJobSex(int& job, int& sex) const;
    TAVPet* getMyPet(int32_t petID) const;

    // How far the own player is in a dungeon
    int32_t getplayerDungeonLevel(int32_t dungeonID) const;  ///< -1 when he has never been there.
    bool canGetDungeonReward(int32_t dungeonID) const;  ///< It is done to the end, and its reward not taken.
    bool needShowDungeonReward(const TAVPlayerDungeon* dungeon, int32_t oldLevel) const;
    void setExtDungeonChallengeCount(int32_t dungeonID, int32_t count);

    // What every request carries; from any thread
    int32_t getActivePID() const { return m_activePID; }  ///< The own player's id, 0 without one.
    int32_t getSessionID() const { return m_sessionID; }
    void setSessionID(int32_t id) { m_sessionID = id; }
    int32_t getLastTimeStamp() const { return m_lastTimeStamp; }  ///< Of the server's last heartbeat answer.
    void setLastTimeStamp(int32_t timeStamp) { m_lastTimeStamp = timeStamp; }

    // What replies leave for the views
    bool getHasCheckInReward() const { return m_hasCheckInReward; }  ///< Today's sign-in has been made.
    void setHasCheckInReward(bool has) { m_hasCheckInReward = has; }
    bool getIsSpecialMissionlAni() const {
        return m_isSpecialMissionAni;
    }  ///< An animation waits to be played.
    void setIsSpecialMissionlAni(bool is) { m_isSpecialMissionAni = is; }
    int getSpecialMissionlAniID() const { return m_specialMissionAniID; }
    void setSpecialMissionlAniID(int id) { m_specialMissionAniID = id; }
    void setHasPlayTownAni(bool has) { m_hasPlayTownAni = has; }  ///< The name of this place has been shown.
    bool getHasPlayTownAni() const { return m_hasPlayTownAni; }
    void setPInfoViewType(int type) {
        m_playerInfoViewType = type;
    }  ///< Who has asked for another player's card.
    int getPInfoViewType() const { return m_playerInfoViewType; }
    void setRewardDungeonID(int32_t id) { m_rewardDungeonID = id; }  ///< Whose reward waits to be shown.
    int32_t getRewardDungeonID() const { return m_rewardDungeonID; }
    void setRewardDungeonMsg(const std::string& text) { m_rewardDungeonMsg = text; }
    const std::string& getRewardDungeonMsg() const { return m_rewardDungeonMsg; }
    void setLoginRewardInfo(const std::vector<int8_t>& days,
                            int8_t month);  ///< For the sign-in, which is due now.
    const std::vector<int8_t>& getLoginRewardDays() const { return m_loginRewardDays; }
    int8_t getLoginRewardMonth() const { return m_loginRewardMonth; }
    void setLoginRewardDue(bool isDue) { m_isLoginRewardDue = isDue; }
    bool isLoginRewardDue() const { return m_isLoginRewardDue; }

private:
    CWorld();
    ~CWorld();

    int64_t m_mapId = 0;
    engine::Ref<TAVMapInfo> m_mapInfo;
    engine::Ref<TAVPlayer> m_player;

    std::atomic<int32_t> m_activePID = 0;
    std::atomic<int32_t> m_sessionID = 0;
    std::atomic<int32_t> m_lastTimeStamp = 0;

    bool m_hasCheckInReward = false;
    bool m_isSpecialMissionAni = false;
    int m_specialMissionAniID = 0;
    bool m_hasPlayTownAni = false;
    int m_playerInfoViewType = 0;
    int32_t m_rewardDungeonID = 0;
    std::string m_rewardDungeonMsg;
    std::vector<int8_t> m_loginRewardDays;
    int8_t m_loginRewardMonth = 0;
    bool m_isLoginRewardDue = false;
};
