/*
 * Reads the account's session from the login server's bytes, in wire order. The text for logs
 * masks the session number and omits both m_key and m_zone.
 */
#include "game/data/login/TAVLoginInfo.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVLoginInfo::toString() {
    return RecordText()
        .add("userSession", "***")
        .add("m_uid", m_uid)
        .add("m_serverID", m_serverID)
        .add("m_channelUID", m_channelUID);
}

void TAVLoginInfo::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    m_uid = in.readUTF8wL();
    m_key = in.readUTF8wL();
    userSession = in.readInt();
    m_serverID = in.readByte();
    m_zone = in.readUTF8wL();
    m_channelUID = in.readUTF8wL();
}
