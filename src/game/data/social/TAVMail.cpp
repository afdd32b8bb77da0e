#include "game/data/social/TAVMail.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVMail::toString() {
    return RecordText()
        .add("m_id", m_id)
        .add("m_senderId", m_senderId)
        .add("m_senderName", m_senderName)
        .add("m_receiverId", m_receiverId)
        .add("m_receiverName", m_receiverName)
        .add("m_title", m_title)
        .add("m_msg", m_msg)
        .add("m_reqMoney1", m_reqMoney1)
        .add("m_reqMoney3", m_reqMoney3)
        .add("m_status", m_status)
        .add("m_createTime", m_createTime);
}

void TAVMail::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    m_id = in.readInt();
    m_senderId = in.readInt();
    m_senderName = in.readUTF8wL();
    m_receiverId = in.readInt();
    m_receiverName = in.readUTF8wL();
    m_title = in.readUTF8wL();
    m_msg = in.readUTF8wL();
    m_reqMoney1 = in.readInt();
    m_reqMoney3 = in.readInt();
    m_status = in.readSignedByte();
    m_createTime = in.readLong();
    attachment = in.readObject<TAVMailAttachment>();
}
