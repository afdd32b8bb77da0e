/*
 * Sends the requests for prayers, donations and world buffs, one message per call. A prayer is
 * chosen by a fixed operation, once or ten times, while a donation takes its number of times from
 * the caller.
 */
#include "game/net/requests/BlessingRequests.h"

#include "game/net/msg/TAVMsgDonate.h"
#include "game/net/msg/TAVMsgPrayer.h"
#include "game/net/msg/TAVMsgWorldBuff.h"
#include "game/net/requests/Send.h"

void BlessingRequests::sendPrayerOne() {
    send(TAVMsgPrayer(TAVMsgPrayer::Once));
}

void BlessingRequests::sendPrayerTen() {
    send(TAVMsgPrayer(TAVMsgPrayer::TenTimes));
}

void BlessingRequests::sendDonate(int32_t times) {
    send(*TAVMsgDonate::createDonate(times));
}

void BlessingRequests::sendDonateGetReward() {
    send(*TAVMsgDonate::createGetReward());
}

void BlessingRequests::sendBrowseWorldBuff(int32_t buffID) {
    send(*TAVMsgWorldBuff::createBrowseWorldBuff(buffID));
}

void BlessingRequests::sendBuyWorldBuff(int32_t buffID, int32_t count) {
    // For buff 3 and a count of 5 the message holds 2, 3, 5.
    send(*TAVMsgWorldBuff::createBuyWorldBuff(buffID, count));
}
