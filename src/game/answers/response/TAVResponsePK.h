#pragma once

#include "game/answers/TAVResponse.h"

/// A challenge is on its way, or refused.
class TAVResponsePK : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
