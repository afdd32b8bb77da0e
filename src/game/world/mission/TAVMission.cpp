/*
 * Gives bounds-checked access to the targets of a mission and builds a text dump of its
 * definition. An index out of range gives null or 0 instead of failing, and the manager's loops
 * over a fixed number of targets depend on that.
 */
#include "game/world/mission/TAVMission.h"

#include "game/data/RecordText.h"

void TAVMission::setMissionTargets(const std::vector<engine::Ref<TAVMissionTarget>>& targets) {
    m_targets.insert(m_targets.end(), targets.begin(), targets.end());
}

TAVMissionTarget* TAVMission::getTargetAtIndex(int index) const {
    // The sign is tested before the cast, because -1 as a size_t would be a huge index.
    return index >= 0 && index < getNumTarget() ? m_targets[static_cast<size_t>(index)].get() : nullptr;
}

// The 0 for a missing target lets TAVMissionManager::isMissionTargetDone check more slots than the
// mission has. With two targets, slots 2 and 3 ask for 0, and a progress of 0 is not below that.
int32_t TAVMission::getMissionTargetCount(int index) const {
    const TAVMissionTarget* target = getTargetAtIndex(index);
    return target ? target->getTargetCount() : 0;
}

std::string TAVMission::toString() const {
    const RecordText fields = RecordText()
                                  .add("m_missionID", m_id)
                                  .add("m_missionType", m_missionType)
                                  .add("m_desc", m_desc)
                                  .add("m_completeType", m_completeType)
                                  .add("m_reqLevel", m_reqLevel)
                                  .add("m_nextMissionID", m_nextMission)
                                  .add("m_startNPC", m_startNPC)
                                  .add("m_startMap", m_startMap)
                                  .add("m_completeNPC", m_completeNPC)
                                  .add("m_completeMap", m_completeMap)
                                  .add("m_msgNotStart", m_msgNotStart)
                                  .add("m_msgStart", m_msgStart)
                                  .add("m_msgNotComplete", m_msgNotComplete)
                                  .add("m_msgComplete", m_msgComplete)
                                  .add("m_msgCompleteHint", m_msgCompleteHint);
    return std::string(fields) + "\nTarget: " + toStringMissionTargets() +
           "\nReward:" + (m_rewardSet ? m_rewardSet->toString() : "NULL") +
           "\nCondition:" + (m_conditionGroup ? m_conditionGroup->toString() : "NULL");
}

std::string TAVMission::toStringMissionTargets() const {
    std::string text;
    for (const TAVMissionTarget* target : m_targets) {
        // Targets that ask for 0 are left out, so a mission with only such targets prints "No
        // Targets".
        if (target->getTargetCount() > 0) text += target->toString() + "\n";
    }
    return text.empty() ? "No Targets" : text;
}
