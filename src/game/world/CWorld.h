#pragma once

#include <cstdint>

class QVGameMap;
class TAVPlayer;

/// The client's picture of the map that the player stands on, and of everybody who walks there.
class CWorld {
public:
    static CWorld* instance();

    /// Forgets the map and everybody on it; the own player too, unless it is kept for the next map.
    void cleanWorld(bool keepPlayer);

    QVGameMap* getGameMap();  ///< The loaded map, or null.
    int64_t getMapID();       ///< As TAVMapInfo reads it; 0 before there is a map.

    // The own player. Without one: null, -1, 0, and job and sex as they were.
    TAVPlayer* getMyPlayerData();
    int32_t getMyModelID();
    int32_t getActivePID();  ///< What every request carries as the player's id.
    void getMyPlayerJobSex(int& job, int& sex);
};
