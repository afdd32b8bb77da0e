#pragma once

#include "game/answers/TAVResponse.h"

/// A gem has been put into a socket, or taken out.
class TAVResponseGem : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int8_t op = 0;  ///< A TAVMsgGem::Op.
};
