/*
 * Turns each bag action into one TAVMsgBag and sends it at once, without changing any bag data
 * here.
 */
#include "game/net/requests/BagRequests.h"

#include "game/net/msg/TAVMsgBag.h"
#include "game/net/requests/Send.h"
#include "platform/engine/base/Log.h"

using engine::log;

void BagRequests::sendUseItem(int32_t itemID, int16_t slot) {
    send(*TAVMsgBag::createUseItemMsg(itemID, slot));
}

void BagRequests::sendUsePetItem(int32_t petID, int32_t itemID, int16_t slot) {
    // The same factory as in sendUseItem, with the pet as a third argument.
    send(*TAVMsgBag::createUseItemMsg(itemID, slot, petID));
}

void BagRequests::sendEquipItem(int32_t itemID, int16_t slot) {
    log("TAVMsgHelper::sendEquipItem !!!!");
    // The factory wants the slot before the item ID, the reverse of this function's own
    // parameters.
    send(*TAVMsgBag::createEquipMsg(slot, itemID));
}

void BagRequests::sendUnEquipItem(int32_t itemID, int16_t slot) {
    send(*TAVMsgBag::createUnequipMsg(slot, itemID));
}

void BagRequests::sendBindItem(int32_t itemID, int16_t slot) {
    send(*TAVMsgBag::createBindingItemMsg(itemID, slot));
}

void BagRequests::sendBuyBag(int8_t count) {
    send(*TAVMsgBag::createBuyBag(count));
}
