#pragma once

#include "game/answers/TAVResponse.h"

/// A gem is in its socket, or out of it.
class TAVResponseGem : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int8_t op = 0;  ///< A TAVMsgGem::Op.
};
