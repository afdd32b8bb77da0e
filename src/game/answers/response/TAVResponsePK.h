#pragma once

#include "game/answers/TAVResponse.h"

/// The server has accepted a challenge to another player, or refused it.
class TAVResponsePK : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
