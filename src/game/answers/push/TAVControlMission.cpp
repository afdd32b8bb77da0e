/*
 * Turns a mission push into calls on the mission manager or the list of shared missions. Parsing
 * fills different fields by op: Add brings a whole mission, the others an id, and the two target
 * ops a target and a value as well. Execute dispatches on the same op, with helpers for the two
 * cases that also touch the menu, events or toasts.
 */
#include "game/answers/push/TAVControlMission.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/view/mission/PanelMissionInfo.h"
#include "game/view/mission/SharedMissions.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/widget/Toasts.h"
#include "game/view/world/PanelNewWorld.h"
#include "game/view/world/WorldMenuOpenMgr.h"
#include "game/world/event/TAVGameEventManager.h"
#include "game/world/mission/TAVMission.h"
#include "game/world/mission/TAVMissionManager.h"
#include "game/world/mission/TAVMissionTarget.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlMission::toString() {
    return RecordText("Mission " + TAVControl::toString())
        .add("m_op", m_op)
        .add("m_missionID", m_missionID)
        .add("m_target", m_target)
        .add("m_value", m_value)
        .add("m_mission", m_mission ? m_mission->toString() : "null");
}

void TAVControlMission::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    m_op = in->readByte();
    if (m_op == Add) {
        m_mission = in->readObject<TAVPlayerMission>();
    } else if (m_op <= ShareComplete) {
        // Ops up to 9 other than Add carry an id. A higher op reads nothing more and falls to the
        // default case in execute.
        m_missionID = in->readInt();
    }
    if (m_op == AddTarget || m_op == SetTarget) {
        m_target = in->readByte();
        // The block holds a full int though the field has 16 bits. A shorter read would leave the
        // block at the wrong position.
        m_value = static_cast<int16_t>(in->readInt());
    }
}

void TAVControlMission::execute() {
    log("TAVControlMission::execute");
    TAVMissionManager* missions = TAVMissionManager::instance();
    switch (m_op) {
        case Add:
            handleAdd();
            break;
        case Remove:
            missions->removeMission(m_missionID);
            break;
        case AddTarget:
            missions->addMissionTarget(m_missionID, m_target, m_value);
            break;
        case SetTarget:
            handleSetTarget();
            break;
        case SetNext:
            missions->setNextMission(m_missionID);
            break;
        case Reset:
            missions->resetMission(m_missionID);
            break;
        case ShareAccept:
            // Shared missions are only put on a list here, with the mode in which they are to be
            // shown.
            SharedMissions::instance()->add(m_missionID, MissionViewMode::Accept);
            break;
        case ShareComplete:
            SharedMissions::instance()->add(m_missionID, MissionViewMode::Complete);
            break;
        default:
            break;
    }
    // Runs after the switch, so the open panels update their button with the change already made.
    for (auto* panel : openViews<PanelNewWorld>()) panel->updateNPCFinderButton();
}

void TAVControlMission::handleAdd() {
    if (!m_mission) return;
    TAVMissionManager::instance()->acceptMission(m_mission);
    // The current event is completed only if accepting this mission opened a menu; otherwise it
    // goes on.
    if (!WorldMenuOpenMgr::instance()->openMenuWhenStartMission(m_mission->getMissionID())) return;
    TAVGameEventManager* events = TAVGameEventManager::instance();
    events->completeEvent(events->getCurrentEvent());
}

void TAVControlMission::handleSetTarget() {
    TAVMissionManager* missions = TAVMissionManager::instance();
    // Sets the progress first. The lookups below serve only the toast, so a missing mission or
    // target just means no message.
    missions->setMissionTarget(m_missionID, m_target, m_value);
    const TAVMission* mission = missions->getMission(m_missionID);
    TAVMissionTarget* target = mission ? mission->getTargetAtIndex(m_target) : nullptr;
    if (!target) return;
    // With a value of 3 and a target count of 10 the toast ends in "3/10".
    Toasts::showToastText(missions->getMissionTargetName(target) +
                          engine::formatted("%d/%d", m_value, target->getTargetCount()));
}
