#pragma once

#include <cstdint>
#include <string>
#include <vector>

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
    void addTarget(engine::Ref<TAVMissionTarget> target) { m_targets.push_back(std::move(target)); }
    TAVMissionTarget* getTargetAtIndex(int index) const {  ///< Null when there is none.
        return index < 0 || static_cast<size_t>(index) >= m_targets.size() ? nullptr : m_targets[index].get();
    }

private:
    int32_t m_id = 0;
    std::string m_name;
    std::vector<engine::Ref<TAVMissionTarget>> m_targets;
};
