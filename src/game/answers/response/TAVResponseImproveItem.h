#pragma once

#include "game/answers/TAVResponse.h"

/// The forge has improved an item.
class TAVResponseImproveItem : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
