#pragma once

#include "game/answers/TAVResponse.h"

/// Something about the VIP level. No request asks for it.
class TAVResponseVip : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int op = 0;
};
