#pragma once

#include <cstdint>
#include <vector>

#include "platform/engine/base/Ref.h"

class TAVMission;

/// The missions that the player has accepted, and those that he could accept now, as the schedule window
/// lists them. Only the next mission of the main story is in the lists. TAVMissionManager keeps the lists up
/// to date.
class TAVMissionSchedule {
public:
    using MissionList = std::vector<engine::Ref<TAVMission>>;
    enum Which { Accepted = 0, Acceptable = 1 };

    static TAVMissionSchedule* instance();
    ~TAVMissionSchedule();

    /// The mission to which the game leads the player: an accepted one, or else one that he could accept. 0
    /// for none.
    int32_t seekMission() const;
    /// The result of one step of `seekMission`; the first step is 0.
    int32_t searchMissionWithType(int step) const;
    static bool canViewMission(int32_t id);  ///< False for the mission that only marks the end of the story.
    static bool canDoMission(int32_t id);    ///< The same, and the player's level is high enough.

    const MissionList& getMissionArray(int which) const {
        return which == Accepted ? m_accepted : m_acceptable;
    }
    int32_t getMissionID(int8_t type, int which) const;  ///< The first one of this type; 0 for none.
    /// Adds the ids of the missions of one type, without the mark for the end of the story.
    void getMissionIDList(int8_t type, int which, std::vector<int32_t>& ids) const;
    void getMissionIDList(int8_t type, std::vector<int32_t>& ids) const;  ///< The accepted ones first.
    std::vector<int32_t> getMissionIDs() const;                           ///< Of all types.
    bool lists(int32_t id) const;

    /// The last mission that opened a menu when it was accepted. `seekMission` prefers it. 0 for none.
    int32_t getLastAcceptMission() const { return m_lastAcceptMission; }
    void setLastAcceptMission(int32_t id) { m_lastAcceptMission = id; }
    void updateLastAcceptMission();  ///< Forgets it when it's no longer accepted.

    void setAllMission(MissionList accepted, MissionList acceptable);
    /// Replaces the old main mission; null only removes it.
    void setMainMission(TAVMission* mission, bool isAccepted);

private:
    MissionList m_accepted;
    MissionList m_acceptable;
    int32_t m_lastAcceptMission = 0;
};
