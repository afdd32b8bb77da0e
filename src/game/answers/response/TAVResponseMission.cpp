/*
 * Passes the result of a mission request to the event manager, which is told about a mission
 * accepted or completed, and reset after a failure.
 */
#include "game/answers/response/TAVResponseMission.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/net/msg/TAVMsgMission.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/widget/Toasts.h"
#include "game/view/world/PanelNewWorld.h"
#include "game/world/event/TAVGameEventManager.h"

std::string TAVResponseMission::toString() {
    return RecordText("Mission " + TAVResponse::toString())
        .add("m_op", m_op)
        .add("m_reward", m_reward ? m_reward->toString() : "null");
}

void TAVResponseMission::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    setOp(in->readByte());
    // Only a completed mission has a reward in the block; for other ops m_reward stays null and
    // toString prints "null".
    if (m_op == TAVMsgMission::Complete) setReward(in->readObject<TAVMissionReward>());
}

void TAVResponseMission::execute() {
    TAVGameEventManager* events = TAVGameEventManager::instance();
    if (toastFailure()) {
        events->resetEventSystem();
        return;
    }
    if (m_op == TAVMsgMission::Accept || m_op == TAVMsgMission::Complete) events->notifyMissionRespone();
    if (m_op == TAVMsgMission::Accept) {
        // The event manager has been notified before the panels start the automatic walk.
        for (auto* panel : openViews<PanelNewWorld>()) panel->setAutoMove();
    }
    if (m_op == TAVMsgMission::Complete) Toasts::showToastText(rcText);
}
