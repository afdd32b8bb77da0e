#pragma once

#include <cstdint>
#include <string>

#include "platform/engine/base/Object.h"

/// Somebody whom missions speak of: whom to defeat, or who comes to help.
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
