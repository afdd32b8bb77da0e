#pragma once

#include "game/answers/TAVResponse.h"

/// Something has been done with a pet.
class TAVResponsePet : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int8_t m_op = 0;  ///< A TAVMsgPet::Op.
    int32_t m_petID = 0;
};
