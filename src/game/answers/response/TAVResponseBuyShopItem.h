#pragma once

#include "game/answers/TAVResponse.h"

/// An item is bought. No reply has this form.
class TAVResponseBuyShopItem : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
