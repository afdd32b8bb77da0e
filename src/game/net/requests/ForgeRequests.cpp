/*
 * Sends the requests to make and improve items, and to put gems into equipment or take them out.
 */
#include "game/net/requests/ForgeRequests.h"

#include "game/net/msg/TAVMsgGem.h"
#include "game/net/msg/TAVMsgImproveItem.h"
#include "game/net/msg/TAVMsgMakeItem.h"
#include "game/net/requests/Send.h"

void ForgeRequests::sendMakeItem(int32_t formulaID, bool buyMaterials) {
    send(TAVMsgMakeItem(formulaID, buyMaterials));
}

void ForgeRequests::sendImproveItem(int16_t slot, int32_t itemID) {
    send(TAVMsgImproveItem(slot, itemID));
}

void ForgeRequests::sendGemLoad(int16_t equipmentSlot, int16_t gemSlot, uint8_t hole) {
    send(*TAVMsgGem::createMsgGemLoad(equipmentSlot, gemSlot, hole));
}

void ForgeRequests::sendGemUnload(int16_t equipmentSlot, uint8_t hole) {
    // Equipment slot and hole are enough to name the gem; only loading also needs the slot it
    // comes from.
    send(*TAVMsgGem::createMsgGemunLoad(equipmentSlot, hole));
}
