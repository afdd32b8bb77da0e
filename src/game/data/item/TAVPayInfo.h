#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// What real money buys.
class TAVPayInfo : public TAVIData, public engine::Object {
public:
    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int32_t id = 0;        ///< The id that the payment uses.
    int8_t iconIndex = 0;  ///< The picture's number.
    uint8_t tag = 0;       ///< The badge: 1 recommended, 2 hot, 3 new.
    int32_t price = 0;     ///< In yuan.
    int32_t diamond = 0;
    int32_t giftItemID = 0;
    int32_t giftItemCount = 0;
};
