#pragma once

#include "game/answers/TAVResponse.h"

/// Something has been done with an item.
class TAVResponseBag : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int8_t m_op = 0;  ///< A TAVMsgBag::Op.
    int32_t itemID = 0;
};
