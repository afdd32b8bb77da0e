#pragma once

#include "game/answers/TAVResponse.h"

/// The player goes to another map, or may not.
class TAVResponseJump : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
