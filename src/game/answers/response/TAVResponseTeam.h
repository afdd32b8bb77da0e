#pragma once

#include "game/answers/TAVResponse.h"

/// The result of a request about the team.
class TAVResponseTeam : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
