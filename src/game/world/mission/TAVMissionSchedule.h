#pragma once

#include <cstdint>
#include <vector>

#include "platform/engine/base/Ref.h"

class TAVMission;

/// The missions that the player has accepted and could accept now, as the schedule window lists them. Of the
/// main story only the next mission is among them. TAVMissionManager keeps the lists up to date.
class TAVMissionSchedule {
public:
    using MissionList = std::vector<engine::Ref<TAVMission>>;

    static TAVMissionSchedule* instance();
    ~TAVMissionSchedule();

    /// Where to lead the player, the best one first: what he has begun, before what he could begin.
    std::vector<int32_t> seekMissions() const;
    int32_t seekMission() const;  ///< The first of them, or 0.
    /// Adds the ids of the missions of one type: first the accepted ones, then the others.
    void getMissionIDList(int8_t type, std::vector<int32_t>& ids) const;
    std::vector<int32_t> getMissionIDs() const;  ///< Of all types.
    bool lists(int32_t id) const;

    int32_t getLastAcceptMission() const { return m_lastAcceptMission; }  ///< Comes first; 0 for none.
    void setLastAcceptMission(int32_t id) { m_lastAcceptMission = id; }
    void updateLastAcceptMission();  ///< Forgets it when it's no longer accepted.

    void setAllMission(MissionList accepted, MissionList acceptable);
    void setMainMission(TAVMission* mission, bool isAccepted);  ///< In place of the last one; null for none.

private:
    MissionList m_accepted;
    MissionList m_acceptable;
    int32_t m_lastAcceptMission = 0;
};
