#pragma once

#include "game/answers/TAVResponse.h"

/// The forge has made an item.
class TAVResponseMakeItem : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
