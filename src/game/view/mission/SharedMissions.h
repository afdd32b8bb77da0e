#pragma once

#include <cstdint>
#include <deque>

namespace engine {
class Node;
}
enum class MissionViewMode;

/// What team mates share of their missions: the player may take one, or hand it in. Each waits until nothing
/// else needs the map, and comes again when a fight has taken it away with the map: nobody else offers it a
/// second time.
class SharedMissions {
public:
    static SharedMissions* instance();

    void add(int32_t missionID, MissionViewMode mode);
    void showNext(engine::Node* map);  ///< For the map to call while it is free.

private:
    struct Shared {
        int32_t missionID;
        MissionViewMode mode;
    };

    void endFirst();

    std::deque<Shared> m_waiting;  // the first one until the player has answered or closed it
};
