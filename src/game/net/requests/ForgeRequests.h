/*
 * Declares static functions only, so callers need no object.
 */
#pragma once

#include <cstdint>

/// The requests for making and improving equipment.
class ForgeRequests {
public:
    static void sendMakeItem(int32_t formulaID, bool buyMaterials);
    static void sendImproveItem(int16_t slot, int32_t itemID);
    // Both slots are int16_t, so a swap would compile: equipment first, then gem.
    static void sendGemLoad(int16_t equipmentSlot, int16_t gemSlot, uint8_t hole);
    static void sendGemUnload(int16_t equipmentSlot, uint8_t hole);
};
