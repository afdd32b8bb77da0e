/*
 * Sends the mission requests through one function, with the operation chosen by the caller.
 */
#include "game/net/requests/MissionRequests.h"

#include "game/net/msg/TAVMsgMission.h"
#include "game/net/requests/Send.h"

void MissionRequests::sendMission(int16_t op, int32_t missionID) {
    send(TAVMsgMission(op, missionID));
}
