#pragma once

#include <cstdint>

/// The requests for the bag, and for what the player wears.
class BagRequests {
public:
    static void sendUseItem(int32_t itemID, int16_t slot);
    static void sendUsePetItem(int32_t petID, int32_t itemID, int16_t slot);
    static void sendEquipItem(int32_t itemID, int16_t slot);
    static void sendUnEquipItem(int32_t itemID, int16_t slot);
    static void sendBindItem(int32_t itemID, int16_t slot);
    static void sendBuyBag(int8_t count);
};
