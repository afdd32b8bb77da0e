#pragma once

#include <cstdint>

#include "game/data/WireRecord.h"

/// A mount that the player owns.
class TAVMount : public WireRecord {
public:
    void fields(FieldVisitor& visit) override;

    int32_t m_mountId = 0;
    int64_t m_expireTime = 0;
};
