#include "game/data/login/TAVUser.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVUser::toString() {
    return RecordText()
        .add("m_uid", m_uid)
        .add("m_channelId", m_channelId)
        .add("m_channelUid", m_channelUid)
        .add("m_zone", m_zone)
        .add("m_cpId", m_cpId)
        .add("m_imei", m_imei)
        .add("m_createTime", m_createTime);
}

void TAVUser::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    m_uid = in.readUTF8wL();
    m_channelId = in.readSignedByte();
    m_channelUid = in.readUTF8wL();
    m_zone = in.readUTF8wL();
    m_cpId = in.readUTF8wL();
    m_imei = in.readUTF8wL();
    m_createTime = in.readLong();
}
