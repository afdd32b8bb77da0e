/*
 * Sends the two messages of a purchase: one asks for the offers, the other orders one of them by
 * its `payID`.
 */
#include "game/net/requests/RechargeRequests.h"

#include "game/net/msg/TAVMsgCreatePayOrder.h"
#include "game/net/msg/TAVMsgGetPayInfo.h"
#include "game/net/requests/Send.h"

void RechargeRequests::sendBrowePayInfo() {
    send(TAVMsgGetPayInfo());
}

void RechargeRequests::sendPayOrder(int32_t payID) {
    send(TAVMsgCreatePayOrder(payID));
}
