#pragma once

#include <atomic>
#include <cstdint>
#include <string>
#include <vector>

#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Ref.h"

class QVGameMap;
class TAVBag;
class TAVMapInfo;
class TAVMapPlayer;
class TAVPlayer;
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

    // The own player. Without one: null, -1, 0, and job and sex as they were.
    TAVPlayer* getMyPlayerData() const { return m_player; }
    TAVBag* getMyPlayerBag() const;
    int32_t getMyModelID() const;
    void getMyPlayerJobSex(int& job, int& sex) const;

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
};
