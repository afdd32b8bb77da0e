#pragma once

#include "game/answers/TAVResponse.h"

/// Whether the player may go to another map.
class TAVResponseJump : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
