/*
 * Holds a letter with its sender, receiver, state and optional attachment.
 */
#pragma once

#include <cstdint>
#include <string>

#include "game/data/WireRecord.h"
#include "game/data/social/TAVMailAttachment.h"
#include "platform/engine/base/Ref.h"

/// A letter in the player's mail box.
class TAVMail : public WireRecord {
public:
    enum Status : int8_t { Unread = 0, Read = 1, AttachmentTaken = 2 };

    // A taken attachment no longer counts, even while the reference is still set. What the
    // attachment contains isn't looked at here.
    bool hasAttachment() const { return attachment && m_status != AttachmentTaken; }
    // Both ends belong to the range: senders 10 and 100 are the system, 9 and 101 aren't.
    bool isSystemMail() const { return m_senderId >= 10 && m_senderId <= 100; }

    void fields(FieldVisitor& visit) override;

    int32_t m_id = 0;
    int32_t m_senderId = 0;
    std::string m_senderName;
    int32_t m_receiverId = 0;
    std::string m_receiverName;
    std::string m_title;
    std::string m_msg;
    int32_t m_reqMoney1 = 0;
    int32_t m_reqMoney3 = 0;
    int8_t m_status = 0;
    int64_t m_createTime = 0;                   ///< Milliseconds since 1970.
    engine::Ref<TAVMailAttachment> attachment;  ///< Null when there is none.
};
