/*
 * Handles the answers about daily targets. A Browse brings the list, which goes to the open
 * schedules. A GetReward brings the id of one target; the schedules are told of it, and then the
 * list is requested again.
 */
#include "game/answers/response/TAVResponseDailyTarget.h"

#include "engine/util/QVDataBlock.h"
#include "game/net/msg/TAVMsgDailyTarget.h"
#include "game/net/requests/ScheduleRequests.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/schedule/ScheduleView.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseDailyTarget::toString() {
    return "Achievement " + TAVResponse::toString();
}

void TAVResponseDailyTarget::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    // The operation says which field follows; the other one keeps its default.
    m_op = in->readSignedByte();
    if (m_op == TAVMsgDailyTarget::Browse) targetList = in->readObjectList<TAVDailyTarget>();
    if (m_op == TAVMsgDailyTarget::GetReward) targetID = in->readInt();
}

void TAVResponseDailyTarget::execute() {
    log("ResponseAchievement::execute");
    if (toastFailure()) return;
    if (m_op == TAVMsgDailyTarget::Browse) {
        log("TAVMsgDailyTarget ");
        for (auto* schedule : openViews<ScheduleView>()) schedule->refreshDailyTarget(targetList);
    } else if (m_op == TAVMsgDailyTarget::GetReward) {
        Toasts::showToastText("操作成功!");
        for (auto* schedule : openViews<ScheduleView>()) schedule->onGetTargetReward(targetID);
        // The reply to this request comes back as a Browse and gives the open schedules a fresh
        // list.
        ScheduleRequests::sendBrowseDailyTarget();
    }
}
