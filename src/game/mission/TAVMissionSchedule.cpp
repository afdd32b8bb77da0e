/*
 * Gives out the one shared schedule, created on first use.
 */
#include "game/mission/TAVMissionSchedule.h"

#include "engine/util/NotBuilt.h"

TAVMissionSchedule* TAVMissionSchedule::instance() {
    static TAVMissionSchedule schedule;
    return &schedule;
}

// The list is not cleared, so a caller who uses it again must empty it first.
void TAVMissionSchedule::getMissionIDList(int8_t /*type*/, std::vector<int32_t>& /*ids*/) {
    notBuilt("TAVMissionSchedule::getMissionIDList");
}

void TAVMissionSchedule::setLastAcceptMission(int32_t /*id*/) {
    notBuilt("TAVMissionSchedule::setLastAcceptMission");
}
