#pragma once

#include "game/net/TAVControl.h"

/// Something about the mail box.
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
    int32_t value = 0;  ///< How many mails are new, or which mail it is.
};
