#pragma once

#include "game/net/TAVControl.h"

/// New mails have come, or one mail has changed.
class TAVControlMail : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    enum MailOp : uint8_t { NewMails = 1, Removed = 2, Read = 3, AttachmentTaken = 4 };

    void setValue(MailOp mailOp, int32_t newValue) {
        op = mailOp;
        value = newValue;
    }

    uint8_t op = 0;
    int32_t value = 0;  ///< `NewMails`: how many. Otherwise the mail's id.
};
