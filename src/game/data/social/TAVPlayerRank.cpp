#include "game/data/social/TAVPlayerRank.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVPlayerRank::toString() {
    return RecordText()
        .add("m_playerId", m_playerId)
        .add("m_name", m_name)
        .add("m_type", m_type)
        .add("m_value", m_value)
        .add("m_rank", m_rank);
}

void TAVPlayerRank::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    m_playerId = in.readInt();
    m_name = in.readUTF8wL();
    m_type = in.readSignedByte();
    m_value = in.readInt();
    m_rank = in.readInt();
}
