#pragma once

#include "game/answers/TAVResponse.h"

/// The own character has changed. The server never sends it.
class TAVResponseAlterPlayer : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
