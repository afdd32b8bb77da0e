#include "game/data/social/TAVPlayerRelation.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVPlayerRelation::toString() {
    return RecordText()
        .add("m_type", m_type)
        .add("m_playerId", m_playerId)
        .add("m_name", m_name)
        .add("m_sex", m_sex)
        .add("m_job", m_job)
        .add("m_level", m_level)
        .add("m_isOnline", m_isOnline);
}

void TAVPlayerRelation::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    m_type = in.readSignedByte();
    m_playerId = in.readInt();
    m_name = in.readUTF8wL();
    m_sex = in.readSignedByte();
    m_job = in.readSignedByte();
    m_level = in.readSignedByte();
    m_isOnline = in.readBool();
}
