/*
 * Adds the operation and the mission ID to the base class's description.
 */
#include "game/net/msg/TAVMsgMission.h"

#include "game/data/RecordText.h"

std::string TAVMsgMission::toString() const {
    return TAVMsg::toString() + std::string(RecordText().add("m_op", m_op).add("m_missionID", m_missionID));
}
