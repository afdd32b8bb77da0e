#pragma once

#include <cstdint>
#include <string>

#include "platform/engine/base/Object.h"

/// A monster or helper that a mission names: the player must defeat it, or it comes to help him.
class MissionMonster : public engine::Object {
public:
    int32_t getID() const { return m_id; }
    void setID(int32_t id) { m_id = id; }
    const std::string& getName() const { return m_name; }
    void setName(const std::string& name) { m_name = name; }

private:
    int32_t m_id = 0;
    std::string m_name;
};
