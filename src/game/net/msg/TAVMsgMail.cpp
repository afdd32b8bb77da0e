/*
 * Prepares mail requests and turns them into text only in `toMessage`, so a caller can still set
 * public fields, such as the attachments, after a factory returns. The factories share `createFor`
 * for the operation and the mail ID and then add their own values. `toMessage` picks the fields by
 * operation, so values that don't belong to it are not sent.
 */
#include "game/net/msg/TAVMsgMail.h"

#include "platform/engine/base/Log.h"

TAVMsgMail::Ptr TAVMsgMail::createSendMail(const std::string& receiverName, const std::string& title,
                                           const std::string& message) {
    // The ID 0 only shows up in `toString`; the text for this operation leaves it out.
    Ptr mail = createFor(SendMail, 0);
    mail->receiverName = receiverName;
    mail->title = title;
    mail->message = message;
    // The attachments still have their defaults here, so the log shows zeros for them even if the
    // caller sets them later.
    engine::log("#####:%s", mail->toString().c_str());
    return mail;
}

TAVMsgMail::Ptr TAVMsgMail::createBrowseMail(int32_t searchType, int32_t count, int32_t lastMailID,
                                             int32_t senderType) {
    // `lastMailID` travels in `mailID`, the first field after the operation.
    Ptr mail = createFor(BrowseMail, lastMailID);
    mail->searchType = searchType;
    mail->browseCount = count;
    mail->senderType = senderType;
    return mail;
}

TAVMsgMail::Ptr TAVMsgMail::createSendGMMail(int32_t gmMailType, const std::string& message) {
    Ptr mail = createFor(SendGMMail, 0);
    mail->gmMailType = gmMailType;
    mail->message = message;
    return mail;
}

TAVMsgMail::Ptr TAVMsgMail::createFor(Op op, int32_t mailID) {
    auto mail = std::make_unique<TAVMsgMail>();
    mail->op = op;
    mail->mailID = mailID;
    return mail;
}

std::string TAVMsgMail::toMessage() const {
    switch (op) {
        case SendMail:
            // Attachments that were not set are sent as 0, so the fields after them keep their
            // positions.
            return join(op, hex(receiverName), hex(title), hex(message), money1, money3, reqMoney1, reqMoney3,
                        bagPos, itemCount, itemId, petId);
        case BrowseMail:
            return join(op, mailID, browseCount, searchType, senderType);
        case SendGMMail:
            return join(op, gmMailType, hex(message));
        default:
            // The remaining operations need only the mail: deleting mail 12 gives the fields 43,
            // 5, 12.
            return join(op, mailID);
    }
}

std::string TAVMsgMail::toString() const {
    std::string text = "mailID:" + std::to_string(mailID);
    // Captures `text` by reference, so each call extends the string that is returned.
    const auto add = [&](const char* label, const std::string& value) { text.append(label).append(value); };
    add("  m_receiverName:", receiverName);
    add("  m_title:", title);
    add("  m_money1:", std::to_string(money1));
    add("  m_money3:", std::to_string(money3));
    add("  m_reqMoney1:", std::to_string(reqMoney1));
    add("  m_reqMoney3:", std::to_string(reqMoney3));
    add("  m_bagPos:", std::to_string(bagPos));
    add("  m_itemCount:", std::to_string(itemCount));
    add("  m_itemId:", std::to_string(itemId));
    add("  m_petId:", std::to_string(petId));
    add("  m_searchType:", std::to_string(searchType));
    add("  m_senderType:", std::to_string(senderType));
    add("  m_gmMailType:", std::to_string(gmMailType));
    add("  m_message:", message);
    return text;
}
