#pragma once

#include <cstdint>
#include <string>

/// The requests for letters.
class MailRequests {
public:
    /// Asks for the first page of mails. With search type 2, asks for the page after `lastMailID`.
    static void sendBrowseMail(int32_t searchType, int32_t count, int32_t lastMailID, int32_t senderType);
    static void sendReadMail(int32_t mailID);
    static void sendAcceptMail(int32_t mailID);  ///< Takes what is attached.
    static void sendDeleteMail(int32_t mailID);
    static void sendMail(const std::string& receiver, const std::string& title, const std::string& message);
    /// To the people who run the game.
    static void sendGMMail(int32_t gmMailType, const std::string& message);

    // The server doesn't offer this: nothing is sent
    static void sendRejectMail(int32_t /*mailID*/) {}
};
