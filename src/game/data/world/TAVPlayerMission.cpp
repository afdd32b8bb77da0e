#include "game/data/world/TAVPlayerMission.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVPlayerMission::toString() {
    return RecordText()
        .add("m_missionID", m_missionID)
        .add("m_targetNow1", m_targetNow[0])
        .add("m_targetNow2", m_targetNow[1])
        .add("m_targetNow3", m_targetNow[2])
        .add("m_targetNow4", m_targetNow[3])
        .add("m_startTime", m_startTime)
        .add("m_status", m_status);
}

void TAVPlayerMission::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    m_missionID = in.readInt();
    for (int32_t& counter : m_targetNow) counter = in.readInt();
    m_startTime = in.readLong();
    m_status = in.readSignedByte();
}
