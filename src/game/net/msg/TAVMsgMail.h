#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Writes, reads and clears the player's mail.
class TAVMsgMail : public TAVFieldMsg<TAVMsgMail, 43> {
public:
    enum Op {
        SendMail = 1,
        ReadMail = 2,
        AcceptMail = 3,  ///< Takes what is attached.
        RejectMail = 4,
        DeleteMail = 5,
        BrowseMail = 6,
        SendGMMail = 7,  ///< To the people who run the game.
    };

    static Ptr createSendMail(const std::string& receiverName, const std::string& title,
                              const std::string& message);
    static Ptr createReadMail(int32_t mailID) { return createFor(ReadMail, mailID); }
    static Ptr createAcceptMail(int32_t mailID) { return createFor(AcceptMail, mailID); }
    static Ptr createRejectMail(int32_t mailID) { return createFor(RejectMail, mailID); }
    static Ptr createDeleteMail(int32_t mailID) { return createFor(DeleteMail, mailID); }
    /// Asks for the first page of mails. With search type 2, asks for the page after `lastMailID`.
    static Ptr createBrowseMail(int32_t searchType, int32_t count, int32_t lastMailID, int32_t senderType);
    static Ptr createSendGMMail(int32_t gmMailType, const std::string& message);

    std::string toString() const override;
    std::string toMessage() const override;

    Op op = SendMail;
    int32_t mailID = 0;
    int32_t senderType = 0;
    std::string receiverName;
    std::string title;
    std::string message;
    int32_t searchType = 0;
    int32_t browseCount = 0;
    int32_t gmMailType = 0;

    // What is attached, and what the receiver pays for it
    int32_t money1 = 0;
    int32_t money3 = 0;
    int32_t reqMoney1 = 0;
    int32_t reqMoney3 = 0;
    int32_t bagPos = 0;
    int32_t itemCount = 0;
    int32_t itemId = 0;
    int32_t petId = 0;

private:
    static Ptr createFor(Op op, int32_t mailID);
};
