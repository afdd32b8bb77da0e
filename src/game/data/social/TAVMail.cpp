/*
 * Hands a mail's fields to a visitor, ending with the attachment.
 */
#include "game/data/social/TAVMail.h"

void TAVMail::fields(FieldVisitor& visit) {
    visit("m_id", m_id);
    visit("m_senderId", m_senderId);
    visit("m_senderName", m_senderName);
    visit("m_receiverId", m_receiverId);
    visit("m_receiverName", m_receiverName);
    visit("m_title", m_title);
    visit("m_msg", m_msg);
    visit("m_reqMoney1", m_reqMoney1);
    visit("m_reqMoney3", m_reqMoney3);
    visit("m_status", m_status);
    visit("m_createTime", m_createTime);
    // The attachment is a record of its own that may be null, and it goes through unprinted,
    // without a name.
    visit.unprinted(attachment);
}
