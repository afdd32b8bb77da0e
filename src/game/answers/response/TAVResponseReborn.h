#pragma once

#include "game/answers/TAVResponse.h"

/// The player is revived after a lost battle.
class TAVResponseReborn : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
