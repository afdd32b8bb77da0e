/*
 * Decides whether a mission is open to the player at this NPC, and gives the event the mission's
 * name. Only the id is stored; the mission is looked up in the TAVMissionManager each time.
 */
#include "game/world/event/node/QVMissionEvent.h"

#include "engine/util/QVDataBlock.h"
#include "game/world/condition/QVChecker.h"
#include "game/world/mission/TAVMission.h"
#include "game/world/mission/TAVMissionManager.h"
#include "platform/engine/base/Log.h"

void QVMissionEvent::readData(QVDataBlock& in) {
    m_missionID = in.readShort();
}

std::string QVMissionEvent::getTitle() const {
    const TAVMission* mission = TAVMissionManager::instance()->getMission(m_missionID);
    if (mission) return mission->getName();
    engine::log("MissionEvent.title: mission is NULL. id=%d", m_missionID);
    return "";
}

void QVMissionEvent::evaluate(QVChecker* checker) {
    QVGameEvent::evaluate(checker);
    // The mission can close an event that its own conditions left open, but can't reopen a closed
    // one. Without a checker, the result of the base class stands.
    if (!isValid() || !checker) return;
    setValid(isMissionOpen(*checker));
    engine::log("MissionEvent.event: id=%d isValid=%d", m_missionID, isValid());
}

bool QVMissionEvent::isMissionOpen(QVChecker& checker) const {
    TAVMissionManager* missions = TAVMissionManager::instance();
    const TAVMission* mission = missions->getMission(m_missionID);
    if (!mission) {
        engine::log("MissionEvent.event: mission is NULL. id=%d", m_missionID);
        return false;
    }
    // A completed mission is offered again only if it can repeat, and it must still pass the tests
    // below.
    if (isMissionComplete(mission->getID(), checker) && !mission->getCanRepeat()) return false;
    return missions->isMissionVisible(m_missionID, getEventNPCID()) &&
           checker.isSatisfy(mission->getConditionGroup());
}

bool QVMissionEvent::isMissionComplete(int32_t id, QVChecker& checker) {
    const QVCondition isComplete(QVCondition::MissionComplete, QVCondition::Equal, id);
    return checker.isConditionSatisfy(&isComplete);
}
