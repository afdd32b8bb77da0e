#pragma once

#include <cstdint>
#include <string>

#include "game/data/WireRecord.h"

/// A player's place in a ranking.
class TAVPlayerRank : public WireRecord {
public:
    void fields(FieldVisitor& visit) override;

    int32_t m_playerId = 0;
    std::string m_name;
    int8_t m_type = 0;    ///< Which ranking.
    int32_t m_value = 0;  ///< The value by which players are ranked.
    int32_t m_rank = 0;
};
