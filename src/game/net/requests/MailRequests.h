#pragma once

#include <cstdint>
#include <string>

/// The requests for letters.
class MailRequests {
public:
    /// The first page, or with search type 2 the one behind the last mail that is known.
    static void sendBrowseMail(int32_t searchType, int32_t count, int32_t lastMailID, int32_t senderType);
    static void sendReadMail(int32_t mailID);
    static void sendAcceptMail(int32_t mailID);  ///< Takes what is attached.
    static void sendDeleteMail(int32_t mailID);
    static void sendMail(const std::string& receiver, const std::string& title, const std::string& message);
    static void sendGMMail(int32_t gmMailType, const std::string& message);  ///< To who runs the game.

    // Not offered by the server: nothing is sent
    static void sendRejectMail(int32_t /*mailID*/) {}
};
