#pragma once

#include <cstdint>
#include <map>
#include <string>

#include "game/data/WireRecord.h"

class TAVSkill;

/// A skill that a creature has learned, and how well. What it does is in its table row.
class TAVModelSkill : public WireRecord {
public:
    int32_t getKey() const { return m_skillID; }
    TAVSkill* getSkill() const;  ///< The row for this level; null when the table has none.

    void fromHashData(const std::map<std::string, std::string>& data);  ///< "id", "level", "type".
    void fields(FieldVisitor& visit) override;

    int32_t m_skillID = 0;
    uint8_t m_skillLevel = 0;
    uint8_t m_type = 0;
};
