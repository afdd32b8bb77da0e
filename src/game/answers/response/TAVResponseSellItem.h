/*
 * Declares the reply to a sale, which adds no fields.
 */
#pragma once

#include "game/answers/TAVResponse.h"

/// An item is sold.
class TAVResponseSellItem : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
