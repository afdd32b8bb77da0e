/*
 * Sends the requests for mails, each as one TAVMsgMail. Reading, accepting and deleting name a
 * single mail by its ID.
 */
#include "game/net/requests/MailRequests.h"

#include "game/net/msg/TAVMsgMail.h"
#include "game/net/requests/Send.h"

void MailRequests::sendBrowseMail(int32_t searchType, int32_t count, int32_t lastMailID, int32_t senderType) {
    // To page on, pass the ID of the last mail received: search type 2, count 10 and lastMailID 57
    // ask for ten mails after mail 57.
    send(*TAVMsgMail::createBrowseMail(searchType, count, lastMailID, senderType));
}

void MailRequests::sendReadMail(int32_t mailID) {
    send(*TAVMsgMail::createReadMail(mailID));
}

void MailRequests::sendAcceptMail(int32_t mailID) {
    send(*TAVMsgMail::createAcceptMail(mailID));
}

void MailRequests::sendDeleteMail(int32_t mailID) {
    send(*TAVMsgMail::createDeleteMail(mailID));
}

void MailRequests::sendMail(const std::string& receiver, const std::string& title,
                            const std::string& message) {
    send(*TAVMsgMail::createSendMail(receiver, title, message));
}

void MailRequests::sendGMMail(int32_t gmMailType, const std::string& message) {
    send(*TAVMsgMail::createSendGMMail(gmMailType, message));
}
