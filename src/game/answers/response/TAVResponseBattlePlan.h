#pragma once

#include "game/answers/TAVResponse.h"

/// The server has the commands of this round, and says which skills have to rest now.
class TAVResponseBattlePlan : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int32_t playerSkillCD = 0;
    int32_t petSkillCD = 0;
};
