/*
 * Adds no fields to those of TAVResponse, only its own handling.
 */
#pragma once

#include "game/net/TAVResponse.h"

/// An item is sold.
class TAVResponseSellItem : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
