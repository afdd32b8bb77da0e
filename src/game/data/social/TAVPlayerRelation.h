#pragma once

#include <cstdint>
#include <string>

#include "game/data/WireRecord.h"

/// A friend, or somebody else whom the player has on a list.
class TAVPlayerRelation : public WireRecord {
public:
    void fields(FieldVisitor& visit) override;

    int8_t m_type = 0;
    int32_t m_playerId = 0;
    std::string m_name;
    int8_t m_sex = 0;
    int8_t m_job = 0;
    int8_t m_level = 0;
    bool m_isOnline = false;
};
