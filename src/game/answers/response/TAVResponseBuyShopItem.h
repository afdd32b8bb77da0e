#pragma once

#include "game/answers/TAVResponse.h"

/// An item is bought. The server never sends it.
class TAVResponseBuyShopItem : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
