/*
 * Sends the messages for events and daily targets. Browsing the targets and taking a reward share
 * the class TAVMsgDailyTarget, and the factory method that is called decides between them.
 */
#include "game/net/requests/ScheduleRequests.h"

#include "game/net/msg/TAVMsgBrowseActivity.h"
#include "game/net/msg/TAVMsgDailyTarget.h"
#include "game/net/requests/Send.h"

void ScheduleRequests::sendBrowseActivity() {
    send(TAVMsgBrowseActivity());
}

void ScheduleRequests::sendBrowseDailyTarget() {
    send(*TAVMsgDailyTarget::createBrowse());
}

void ScheduleRequests::sendGetDailyTargetReward(int32_t targetID) {
    send(*TAVMsgDailyTarget::createGetReward(targetID));
}
