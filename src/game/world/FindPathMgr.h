#pragma once

#include <cstdint>
#include <vector>

#include "platform/engine/base/Weak.h"

class CNPC;

/// Leads the own player to an NPC or a cell. When the target is on another map, he walks to the NPC who leads
/// to the next map on the way.
///
/// The actions FindPathStarted and FindPathEnded tell the world scene when a search begins and ends. A search
/// for an NPC ends when the player reaches him. A search for a cell ends when the player taps the map.
class FindPathMgr {
public:
    enum Mode : int8_t { NoSearch = 0, OnThisMap = 1, AcrossMaps = 2 };
    enum Type : int8_t { NoTarget = 0, ToNPC = 1, ToCell = 2 };

    static FindPathMgr* instance();
    FindPathMgr();
    ~FindPathMgr();

    /// Searches for the first of these NPCs.
    void startFindPath(int32_t mapID, const std::vector<int32_t>& npcIDs);
    /// While the player walks to a cell, a new cell on another map is ignored when its column or row is the
    /// same.
    void startFindPath(int32_t mapID, int gx, int gy);
    void startFindPath();  ///< Starts again with the same target.
    /// Goes on after a change of the map, or after the server's answer. False when it can't go on.
    bool jumpMapFindPath();
    void endFindPath();
    void resetFindPathData();

    bool isFindPath() const { return m_mode != NoSearch; }
    int8_t getMode() const { return m_mode; }
    void setMode(int8_t mode) { m_mode = mode; }
    int8_t getType() const { return m_type; }
    void setType(int8_t type) { m_type = type; }
    bool isEndMap();
    bool isSameTarget(int32_t mapID, const std::vector<int32_t>& npcIDs) const;
    /// True when one of the three values is the same.
    bool isSameTarget(int32_t mapID, int gx, int gy) const;

    // The NPC to whom the player walks now: the target, or one who leads to the next map
    CNPC* getTargetNPC() const;
    int32_t getCurrentNPCID() const { return m_currentNPCID; }
    void setCurrentNPCID(int32_t id) { m_currentNPCID = id; }
    int32_t getNextMapID() const { return m_nextMapID; }

    /// All maps on the way, in order.
    void setMapRoute(const std::vector<int32_t>& maps) { m_route = maps; }

    /// Where to go when the player has left his guild's map. Map 0 means nowhere.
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
