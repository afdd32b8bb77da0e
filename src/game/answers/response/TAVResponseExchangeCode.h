#pragma once

#include "game/answers/TAVResponse.h"

/// What a gift code has brought.
class TAVResponseExchangeCode : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
