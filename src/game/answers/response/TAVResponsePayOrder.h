#pragma once

#include "game/answers/TAVResponse.h"

/// The server has an order for what the player wants to buy.
class TAVResponsePayOrder : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int32_t m_nOrderID = -1;
    int32_t m_nPayID = -1;  ///< The offer.
};
