#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"
#include "game/data/social/TAVMail.h"
#include "platform/engine/base/Ref.h"

/// The list of mails, or the result of a request about a mail.
class TAVResponseMail : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int8_t m_op = 0;  ///< A TAVMsgMail::Op.
    std::vector<engine::Ref<TAVMail>> mailList;
};
