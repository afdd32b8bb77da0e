#pragma once

#include <cstdint>
#include <string>

#include "platform/engine/base/Object.h"

/// What the game's files say of one mission.
class TAVMission : public engine::Object {
public:
    int32_t getID() const { return m_id; }
    void setID(int32_t id) { m_id = id; }
    const std::string& getName() const { return m_name; }
    void setName(const std::string& name) { m_name = name; }

private:
    int32_t m_id = 0;
    std::string m_name;
};
