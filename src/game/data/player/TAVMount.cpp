#include "game/data/player/TAVMount.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVMount::toString() {
    return RecordText().add("m_mountId", m_mountId).add("m_expireTime", m_expireTime);
}

void TAVMount::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    in.readByte();  // Nobody uses it.
    m_mountId = in.readInt();
    m_expireTime = in.readLong();
}
