#pragma once

#include <cstdint>
#include <string>

#include "game/data/RecordText.h"
#include "platform/engine/base/Object.h"

/// One target of a mission: what to do, how many times, and the NPC who has to do with it.
class TAVMissionTarget : public engine::Object {
public:
    /// What the player must do. The target's id is an item for Collect, a MissionMonster for Defeat, and a
    /// mission for Mission. Achieve has no id.
    enum Type : int32_t { Nothing = 0, Collect = 1, Defeat = 2, Mission = 3, Achieve = 4 };

    TAVMissionTarget() = default;
    TAVMissionTarget(int32_t type, int32_t targetID, int32_t count, int32_t map, int32_t npc)
        : m_type(type), m_targetID(targetID), m_targetCount(count), m_targetMap(map), m_targetNPC(npc) {}

    int32_t getType() const { return m_type; }
    void setType(int32_t type) { m_type = type; }
    int32_t getTargetID() const { return m_targetID; }
    void setTargetID(int32_t id) { m_targetID = id; }
    int32_t getTargetCount() const { return m_targetCount; }
    void setTargetCount(int32_t count) { m_targetCount = count; }
    int32_t getTargetMap() const { return m_targetMap; }
    void setTargetMap(int32_t map) { m_targetMap = map; }
    int32_t getTargetNPC() const { return m_targetNPC; }
    void setTargetNPC(int32_t npc) { m_targetNPC = npc; }

    std::string toString() const {
        return RecordText()
            .add("m_type", m_type)
            .add("m_targetID", m_targetID)
            .add("m_targetCount", m_targetCount)
            .add("m_targetNPC", m_targetNPC)
            .add("m_targetMap", m_targetMap);
    }

private:
    int32_t m_type = 0;
    int32_t m_targetID = 0;
    int32_t m_targetCount = 0;
    int32_t m_targetMap = 0;
    int32_t m_targetNPC = 0;
};
