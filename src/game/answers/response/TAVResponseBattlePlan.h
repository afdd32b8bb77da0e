#pragma once

#include "game/answers/TAVResponse.h"

/// The server has received the commands of this round. It names the skills that the player and the pet use,
/// because a used skill must rest for some rounds.
class TAVResponseBattlePlan : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int32_t playerSkillCD = 0;
    int32_t petSkillCD = 0;
};
