#pragma once

#include "game/answers/TAVResponse.h"

/// A player has been reported.
class TAVResponseReport : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int8_t kind = 0;  ///< A TAVMsgReport::Op.
};
