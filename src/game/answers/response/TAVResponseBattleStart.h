#pragma once

#include "game/answers/TAVResponse.h"

/// Whether the battle that the player asked for can begin. The battle itself comes as a
/// TAVControlBattleStart.
class TAVResponseBattleStart : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
