#pragma once

#include <vector>

#include "game/data/TAVMail.h"
#include "game/net/TAVResponse.h"
#include "platform/engine/base/Ref.h"

/// The mail box, or what has become of a mail.
class TAVResponseMail : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    enum Op : int8_t { Send = 1, Read = 2, Accept = 3, Reject = 4, Delete = 5, Browse = 6, SendToGM = 7 };

    int8_t m_op = 0;
    std::vector<engine::Ref<TAVMail>> mailList;
};
