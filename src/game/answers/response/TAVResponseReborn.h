#pragma once

#include "game/answers/TAVResponse.h"

/// The player stands again.
class TAVResponseReborn : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
