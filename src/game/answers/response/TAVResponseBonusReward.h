#pragma once

#include "game/answers/TAVResponse.h"

/// A bonus has been handed out.
class TAVResponseBonusReward : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
