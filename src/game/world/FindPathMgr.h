#pragma once

#include <cstdint>
#include <vector>

#include "platform/engine/base/Weak.h"

class CNPC;

/// Leads the own player to an NPC or a cell, on another map too: from one NPC who travels to the next.
///
/// The world scene hears of a search by the actions 67 (it begins) and 68 (it is over). A search for an NPC
/// is over when the player touches him; one for a cell goes on until the map is touched.
class FindPathMgr {
public:
    enum Mode : int8_t { NoSearch = 0, OnThisMap = 1, AcrossMaps = 2 };
    enum Type : int8_t { NoTarget = 0, ToNPC = 1, ToCell = 2 };

    static FindPathMgr* instance();
    FindPathMgr();
    ~FindPathMgr();

    void startFindPath(int32_t mapID, const std::vector<int32_t>& npcIDs);  ///< To the first of them.
    /// On the way to a cell, one on another map that shares a column or a row with it is ignored.
    void startFindPath(int32_t mapID, int gx, int gy);
    void startFindPath();    ///< To the target that it has.
    bool jumpMapFindPath();  ///< Goes on after a change of the map or the server's answer; whether it did.
    void endFindPath();
    void resetFindPathData();

    bool isFindPath() const { return m_mode != NoSearch; }
    int8_t getMode() const { return m_mode; }
    void setMode(int8_t mode) { m_mode = mode; }
    int8_t getType() const { return m_type; }
    void setType(int8_t type) { m_type = type; }
    bool isEndMap();
    bool isSameTarget(int32_t mapID, const std::vector<int32_t>& npcIDs) const;
    bool isSameTarget(int32_t mapID, int gx, int gy) const;  ///< One of the three is enough.

    // Whom the player walks to now: the target, or the NPC who travels on
    CNPC* getTargetNPC() const;
    int32_t getCurrentNPCID() const { return m_currentNPCID; }
    void setCurrentNPCID(int32_t id) { m_currentNPCID = id; }
    int32_t getNextMapID() const { return m_nextMapID; }

    void setMapRoute(const std::vector<int32_t>& maps) { m_route = maps; }  ///< From the first to the last.

    /// Where to go on once the player has left his guild's map; map 0 for nowhere.
    int32_t getEndMapID2() const { return m_afterGuildMap.mapID; }
    void setEndMapID2(int32_t mapID) { m_afterGuildMap.mapID = mapID; }
    int getEndX2() const { return m_afterGuildMap.gx; }
    int getEndY2() const { return m_afterGuildMap.gy; }

private:
    bool isUnderWay();
    void forgetTarget();
    void localFindPath();
    CNPC* searchMinDistanceNPC(const std::vector<CNPC*>& list) const;
    void moveToNPC(CNPC* npc);
    void moveToPosition(int gx, int gy);

    int8_t m_mode = NoSearch;
    int8_t m_type = NoTarget;
    int32_t m_targetMapID = -1;
    int32_t m_targetNPCID = -1;
    int m_targetX = -1;
    int m_targetY = -1;
    std::vector<int32_t> m_route;
    int m_routeIndex = -1;
    int32_t m_currentNPCID = -1;
    int32_t m_nextMapID = -1;
    engine::Weak<CNPC> m_targetNPC;

    struct {
        int32_t mapID = 0;
        int gx = 0;
        int gy = 0;
    } m_afterGuildMap;
};
