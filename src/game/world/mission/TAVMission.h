/*
 * Stores what defines one mission: its type, level, NPCs, texts, reward, conditions and targets.
 * The setters store their values without checking them, and the targets pile up with each call
 * instead of being replaced. The player's progress is kept elsewhere and matched to the targets by
 * index. The getters for the reward, the conditions and the targets hand out raw pointers to
 * objects that the mission holds through Refs.
 */
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "game/world/condition/QVConditionGroup.h"
#include "game/world/mission/TAVMissionRewardSet.h"
#include "game/world/mission/TAVMissionTarget.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

/// The definition of a mission, from the game's files. A TAVPlayerMission says how far the player is with it.
class TAVMission : public engine::Object {
public:
    // TAVMissionManager only asks whether a mission is Main, so it treats Side and OtherSide
    // alike. Of the Main missions, it lists just the one that is the player's next mission.
    enum MissionType : int8_t { Main = 0, Side = 1, OtherSide = 2 };
    // Decides the path through the statuses. Ordinary goes from Acceptable through InProgress to
    // CanBeHandedIn. WithoutAccepting is CanBeHandedIn as soon as the conditions and the level are
    // met. AtOnce is reported as CompletesAtOnce and stays out of the schedule's lists.
    enum CompleteType : int16_t { Ordinary = 0, WithoutAccepting = 1, AtOnce = 2 };

    int32_t getID() const { return m_id; }
    // Set this before the mission goes into TAVMissionManager, which uses the id as its map key. A
    // later change would leave the mission under its old key.
    void setID(int32_t id) { m_id = id; }
    int8_t getMissionType() const { return m_missionType; }
    void setMissionType(int8_t type) { m_missionType = type; }
    bool isMain() const { return m_missionType == Main; }
    int32_t getNextMission() const { return m_nextMission; }
    void setNextMission(int32_t id) { m_nextMission = id; }
    int32_t getReqLevel() const { return m_reqLevel; }
    void setReqLevel(int32_t level) { m_reqLevel = level; }
    int16_t getCompleteType() const { return m_completeType; }
    void setCompleteType(int16_t type) { m_completeType = type; }
    bool getCanRepeat() const { return m_canRepeat; }
    void setCanRepeat(bool canRepeat) { m_canRepeat = canRepeat; }
    bool getCanShare() const { return m_canShare; }
    void setCanShare(bool canShare) { m_canShare = canShare; }

    // A MissionMonster who joins the player at the beginning, and at the end; 0 for nobody
    int16_t getHelperReceive() const { return m_helperReceive; }
    void setHelperReceive(int16_t id) { m_helperReceive = id; }
    int16_t getHelperReturn() const { return m_helperReturn; }
    void setHelperReturn(int16_t id) { m_helperReturn = id; }

    // The NPCs at whom the mission begins and ends; 0 for every NPC
    int32_t getStartNPC() const { return m_startNPC; }
    void setStartNPC(int32_t npcID) { m_startNPC = npcID; }
    int32_t getCompleteNPC() const { return m_completeNPC; }
    void setCompleteNPC(int32_t npcID) { m_completeNPC = npcID; }
    int16_t getStartMap() const { return m_startMap; }
    void setStartMap(int16_t mapID) { m_startMap = mapID; }
    int16_t getCompleteMap() const { return m_completeMap; }
    void setCompleteMap(int16_t mapID) { m_completeMap = mapID; }
    // A start NPC of 0 also matches npcID 0, which isMissionVisible passes when no event NPC
    // exists. A start NPC of 12 matches 12 alone.
    bool canAcceptAtNPC(int32_t npcID) const { return m_startNPC == 0 || m_startNPC == npcID; }
    bool canCompleteAtNPC(int32_t npcID) const { return m_completeNPC == 0 || m_completeNPC == npcID; }

    const std::string& getName() const { return m_name; }
    void setName(const std::string& name) { m_name = name; }
    const std::string& getDesc() const { return m_desc; }
    void setDesc(const std::string& text) { m_desc = text; }
    /// Shown when the player's level is too low.
    const std::string& getMsgNotStart() const { return m_msgNotStart; }
    void setMsgNotStart(const std::string& text) { m_msgNotStart = text; }
    const std::string& getMsgStart() const { return m_msgStart; }
    void setMsgStart(const std::string& text) { m_msgStart = text; }
    const std::string& getMsgNotComplete() const { return m_msgNotComplete; }
    void setMsgNotComplete(const std::string& text) { m_msgNotComplete = text; }
    const std::string& getMsgComplete() const { return m_msgComplete; }
    void setMsgComplete(const std::string& text) { m_msgComplete = text; }
    const std::string& getMsgCompleteHint() const { return m_msgCompleteHint; }
    void setMsgCompleteHint(const std::string& text) { m_msgCompleteHint = text; }

    TAVMissionRewardSet* getMissionRewardSet() const { return m_rewardSet; }  ///< Null when none was set.
    void setMissionRewardSet(TAVMissionRewardSet* reward) { m_rewardSet = reward; }
    /// Null when there are no conditions.
    QVConditionGroup* getConditionGroup() const { return m_conditionGroup; }
    void setConditionGroup(QVConditionGroup* group) { m_conditionGroup = group; }

    // The targets
    /// Adds these targets to the others.
    void setMissionTargets(const std::vector<engine::Ref<TAVMissionTarget>>& targets);
    int getNumTarget() const { return static_cast<int>(m_targets.size()); }
    // The pointer is borrowed from m_targets, so keep a Ref if it must outlive the mission.
    TAVMissionTarget* getTargetAtIndex(int index) const;  ///< Null when there is none.
    /// The number that the target asks for; 0 for an unknown target.
    int32_t getMissionTargetCount(int index) const;

    std::string toString() const;
    std::string toStringMissionTargets() const;

private:
    int32_t m_id = 0;
    // Side as the default keeps a mission without a type out of the handling for the main story.
    int8_t m_missionType = Side;
    int32_t m_nextMission = 0;
    int32_t m_reqLevel = 0;
    int16_t m_completeType = Ordinary;
    bool m_canRepeat = false;
    bool m_canShare = false;
    int16_t m_helperReceive = 0;
    int16_t m_helperReturn = 0;
    int32_t m_startNPC = 0;
    int32_t m_completeNPC = 0;
    int16_t m_startMap = 0;
    int16_t m_completeMap = 0;
    std::string m_name;
    std::string m_desc;
    std::string m_msgNotStart;
    std::string m_msgStart;
    std::string m_msgNotComplete;
    std::string m_msgComplete;
    std::string m_msgCompleteHint;
    engine::Ref<TAVMissionRewardSet> m_rewardSet;
    engine::Ref<QVConditionGroup> m_conditionGroup;
    // The position is the key to the player's progress: getTarget(i) of a TAVPlayerMission is
    // compared with the count of m_targets[i]. Reordering the targets would credit progress to the
    // wrong one.
    std::vector<engine::Ref<TAVMissionTarget>> m_targets;
};
