/*
 * Reads another player's request and turns it into text.
 */
#include "game/data/social/TAVReqData.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVReqData::toString() {
    return RecordText()
        .add("m_id", m_id)
        .add("m_actorId", m_actorId)
        .add("m_actorName", m_actorName)
        .add("m_targetId", m_targetId)
        .add("m_type", m_type)
        .add("m_guildName", m_guildName);
}

void TAVReqData::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    m_id = in.readInt();
    m_actorId = in.readInt();
    m_actorName = in.readUTF8wL();
    m_targetId = in.readInt();
    m_type = in.readSignedByte();
    // The guild's name follows only for type Guild, so m_type has to be read first. Otherwise
    // m_guildName keeps its value, empty in a new object.
    if (m_type == Guild) m_guildName = in.readUTF8wL();
}
