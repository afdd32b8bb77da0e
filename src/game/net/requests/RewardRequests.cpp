/*
 * Sends the messages for check-in, online reward and gift code over the default Socket mode. The
 * gift code goes into its message as it was passed in, without a check here.
 */
#include "game/net/requests/RewardRequests.h"

#include "game/net/msg/MsgCheckIn.h"
#include "game/net/msg/TAVMsgExchangeCode.h"
#include "game/net/msg/TAVMsgGetOnlineReward.h"
#include "game/net/requests/Send.h"

void RewardRequests::sendCheckIn() {
    send(*MsgCheckIn::createMsgCheckIn());
}

void RewardRequests::sendGetOnlienReward() {
    send(*TAVMsgGetOnlineReward::createMsg());
}

void RewardRequests::sendExchangCode(const std::string& code) {
    send(TAVMsgExchangeCode(code));
}
