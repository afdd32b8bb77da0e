#pragma once

#include "game/answers/TAVResponse.h"

/// What has become of a wish about the team.
class TAVResponseTeam : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
