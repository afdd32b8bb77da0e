#pragma once

#include <cstdint>
#include <string>

#include "game/data/WireRecord.h"

class TAVBuffModel;

/// A buff that holds outside of battles too. What it does is in its table row.
class TAVWorldBuff : public WireRecord {
public:
    TAVWorldBuff() = default;
    explicit TAVWorldBuff(const TAVBuffModel& row);  ///< Starts now.

    bool isExpire() const { return false; }  ///< The server takes buffs away when their time has come.

    void fields(FieldVisitor& visit) override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int32_t m_id = 0;          ///< Of the table row.
    int64_t m_expireTime = 0;  ///< Milliseconds left when the server sent it; 0 or less: no end.
};
