#pragma once

#include "game/answers/TAVResponse.h"

/// A battle begins, or can't. It comes with a push of its own.
class TAVResponseBattleStart : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
