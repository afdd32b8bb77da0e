/*
 * Holds the definition of one mission. Setters fill it, targets are appended one by one, and
 * readers fetch them by position. The condition group and the targets are held through
 * engine::Ref, while the getters hand out bare pointers.
 */
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "game/condition/QVConditionGroup.h"
#include "game/mission/TAVMissionTarget.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

/// What the game's files say of one mission.
class TAVMission : public engine::Object {
public:
    int32_t getID() const { return m_id; }
    void setID(int32_t id) { m_id = id; }
    const std::string& getName() const { return m_name; }
    void setName(const std::string& name) { m_name = name; }
    bool getCanRepeat() const { return m_canRepeat; }
    void setCanRepeat(bool canRepeat) { m_canRepeat = canRepeat; }
    QVConditionGroup* getConditionGroup() const { return m_conditionGroup; }  ///< Null when all may have it.
    void setConditionGroup(QVConditionGroup* group) { m_conditionGroup = group; }
    // The order of the calls sets the index: the first target added is number 0.
    void addTarget(engine::Ref<TAVMissionTarget> target) { m_targets.push_back(std::move(target)); }
    TAVMissionTarget* getTargetAtIndex(int index) const {  ///< Null when there is none.
        // With two targets, 0 and 1 give a target, while -1 and 2 give null.
        return index < 0 || static_cast<size_t>(index) >= m_targets.size() ? nullptr : m_targets[index].get();
    }

private:
    int32_t m_id = 0;
    std::string m_name;
    bool m_canRepeat = false;
    engine::Ref<QVConditionGroup> m_conditionGroup;
    std::vector<engine::Ref<TAVMissionTarget>> m_targets;
};
