#pragma once

#include <cstdint>
#include <map>
#include <string>
#include <vector>

#include "platform/engine/base/Ref.h"

class CPlayer;
class TAVMission;
class TAVMissionTarget;
class TAVPlayerMission;
class TargetData;

/// Holds the definitions of all missions, and decides how far the own player is with each of them.
///
/// This class sends nothing to the server. To accept or hand in a mission, use MissionRequests: the server's
/// answer then calls one of the changes below. Without a player, or for an unknown mission, the functions
/// answer false, 0, null or an empty list, and the changes do nothing.
class TAVMissionManager {
public:
    /// How far the player is with a mission. No status has the value 6 or 8.
    enum MissionStatus : int32_t {
        NoAnswer = -1,  ///< No player, or no such mission.
        Acceptable = 1,
        LevelTooLow = 2,
        ConditionsUnmet = 3,
        InProgress = 4,
        CanBeHandedIn = 5,
        Done = 7,
        /// Completes when the player speaks to its NPC. It has this status even when it is done.
        CompletesAtOnce = 9,
    };
    enum Flag : uint8_t { NotStarted = 1, TargetsOpen = 2, TargetsDone = 4, Completed = 8 };
    using MissionList = std::vector<engine::Ref<TAVMission>>;
    using TargetList = std::vector<engine::Ref<TargetData>>;

    static TAVMissionManager* instance();
    ~TAVMissionManager();

    void init();  ///< Reads the missions from the game's files, in place of those that it has.
    void clearData();
    TAVMission* getMission(int32_t id) const;  ///< Null when no mission has this id.
    int getMissionCount() const { return static_cast<int>(m_missions.size()); }
    std::string toString() const;

    void setActivePlayer(CPlayer* player);  ///< The player whose missions these are.
    CPlayer* getActivePlayer() const { return m_activePlayer; }
    void clearActivePlayer() { setActivePlayer(nullptr); }

    // How the player stands with a mission

    int32_t getPlayerMissionStatus(int32_t id) const;  ///< A MissionStatus.
    bool isMissionAccepted(int32_t id) const;
    bool isMissionCompleted(int32_t id) const;
    bool isLevelOk(int32_t id) const;
    bool isMissionCondOK(int32_t id) const { return isMissionCondOK(getMission(id), m_activePlayer); }
    static bool isMissionCondOK(const TAVMission* mission, CPlayer* player);
    /// Doesn't check whether it is accepted already.
    bool canAcceptMission(const TAVMission* mission) const;
    bool isOneTargetDone(int32_t id, int index) const;
    /// Only the first four targets count.
    bool isMissionTargetDone(int32_t id) const { return isMissionTargetDone(getMission(id), m_activePlayer); }
    static bool isMissionTargetDone(const TAVMission* mission, const CPlayer* player);
    bool isPlayerMissionAllDone(int32_t id) const { return isMissionTargetDone(id); }
    bool canMissionComplete(int32_t id) const { return isMissionAccepted(id) && isPlayerMissionAllDone(id); }
    /// Whether one of the flags is true of the mission. True for mission 0, which means no condition.
    bool checkCondition(int32_t id, int flags) const;
    bool checkCondition(const CPlayer* player, int32_t id, int flags) const;
    /// Whether the mission shows at this NPC: he offers it, or the player has accepted it.
    bool isMissionVisible(const TAVMission* mission, int32_t npcID) const;
    bool isMissionVisible(int32_t id, int32_t npcID) const { return isMissionVisible(getMission(id), npcID); }
    bool isMissionVisible(int32_t id) const;  ///< For the NPC whose story runs.

    // What the server says of the player's missions

    void acceptMission(TAVPlayerMission* accepted);
    void removeMission(int32_t id);
    void resetMission(int32_t id);
    void setNextMission(int32_t id);  ///< The next mission of the main story.
    void addMissionTarget(int32_t id, int target, int32_t change);
    void setMissionTarget(int32_t id, int target, int32_t value);

    // The lists of TAVMissionSchedule. They only change when one of these `update…` functions is called

    void classifyMissions(MissionList& accepted, MissionList& acceptable) const;
    void updateAllMissionSchedule();
    void updateMainMissionSchedule();  ///< The main story only.

    // Texts for the player

    static std::string getNPCName(int32_t npcID);  ///< "N_" and the id when nobody has it.
    std::string getMissionTargetName(const TAVMissionTarget* target) const;
    /// The text for a status, then a line for each target, then who joins the player.
    std::string getContentWithStatus(const TAVMission* mission, int32_t status) const;
    std::string getTargetsInfo(const TAVMission* mission) const;
    std::string getOneTargetText(const TAVMission* mission, int index) const;  ///< "收集 铃铛草 (1/3)"
    std::string getMissionHelperText(const TAVMission* mission) const;

    // Where the player goes next

    /// For the mission that `TAVMissionSchedule::seekMission` finds. Null when it finds none, or when the
    /// mission leads nowhere.
    engine::Ref<TargetData> getScheduleTarget() const;
    engine::Ref<TargetData> getMissionTargetData(int32_t id) const;  ///< The first one, or null.
    TargetList getOneMissionTargetData(const TAVMission* mission) const;
    TargetList getMissionTargetWithStatus(const TAVMission* mission, int32_t status) const;
    /// The open targets that lead to an NPC, one for each NPC.
    std::vector<TAVMissionTarget*> getNotDoneTargetList(const TAVMission* mission) const;

private:
    void updateMissionSchedule(const TAVMission& changed);

    engine::Ref<CPlayer> m_activePlayer;
    std::map<int32_t, engine::Ref<TAVMission>> m_missions;
};
