#pragma once

#include <cstdint>

#include "game/data/WireRecord.h"

/// What is attached to a mail.
class TAVMailAttachment : public WireRecord {
public:
    bool hasAttachment() const { return itemID > 0 || money1 > 0 || money2 > 0 || money3 > 0; }

    void fields(FieldVisitor& visit) override;

    int32_t itemID = 0;  ///< 0 or less: no item.
    int16_t itemCount = 0;
    int32_t itemGem1 = 0;
    int32_t itemGem2 = 0;
    int32_t itemGem3 = 0;
    int32_t itemGem4 = 0;
    int32_t itemGem5 = 0;
    int32_t itemGem6 = 0;
    int8_t itemImproveLevel = 0;
    int64_t itemExpireTime = 0;  ///< Milliseconds since 1970; 0: never.
    int32_t money1 = 0;
    int32_t money2 = 0;
    int32_t money3 = 0;
};
