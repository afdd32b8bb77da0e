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
    enum Which { Accepted = 0, Acceptable = 1 };

    static TAVMissionSchedule* instance();
    ~TAVMissionSchedule();

    /// Which mission to lead the player to: what he has begun, before what he could begin. 0 for none.
    int32_t seekMission() const;
    int32_t searchMissionWithType(int step) const;  ///< What one step of that search finds, from 0 on.
    static bool canViewMission(int32_t id);         ///< It isn't the mark for the end of the story.
    static bool canDoMission(int32_t id);           ///< Nor too hard for the player.

    const MissionList& getMissionArray(int which) const {
        return which == Accepted ? m_accepted : m_acceptable;
    }
    int32_t getMissionID(int8_t type, int which) const;  ///< The first one of this type; 0 for none.
    /// Adds the ids of the missions of one type, without the mark for the end of the story.
    void getMissionIDList(int8_t type, int which, std::vector<int32_t>& ids) const;
    void getMissionIDList(int8_t type, std::vector<int32_t>& ids) const;  ///< The accepted ones first.
    std::vector<int32_t> getMissionIDs() const;                           ///< Of all types.
    bool lists(int32_t id) const;

    /// The last one that has opened a menu when it was accepted. It comes first; 0 for none.
    int32_t getLastAcceptMission() const { return m_lastAcceptMission; }
    void setLastAcceptMission(int32_t id) { m_lastAcceptMission = id; }
    void updateLastAcceptMission();  ///< Forgets it when it's no longer accepted.

    void setAllMission(MissionList accepted, MissionList acceptable);
    void setMainMission(TAVMission* mission, bool isAccepted);  ///< In place of the last one; null for none.

private:
    MissionList m_accepted;
    MissionList m_acceptable;
    int32_t m_lastAcceptMission = 0;
};
